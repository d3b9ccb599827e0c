const scrollKeys = ['PageDown', 'PageUp', 'End', 'Home', 'ArrowDown', 'ArrowUp', ' '];

/**
 * The document itself never scrolls: while nothing has the focus, the browser wouldn't know what
 * such a key is meant for. It is what lies in the middle of the window.
 */
export function scrollByKeyboard(): void {
  document.addEventListener('keydown', ({ key }) => {
    if (!scrollKeys.includes(key) || document.activeElement !== document.body) return;
    const area = findScrollArea(document.elementFromPoint(innerWidth / 2, innerHeight / 2));
    if (!area) return;
    area.tabIndex = -1;
    area.style.outline = 'none';
    area.focus({ preventScroll: true });
  });
}

function findScrollArea(element: Element | null): HTMLElement | undefined {
  for (let place = element; place instanceof HTMLElement; place = place.parentElement) {
    const canScroll = /auto|scroll/.test(getComputedStyle(place).overflowY);
    if (canScroll && place.scrollHeight > place.clientHeight) return place;
  }
}
