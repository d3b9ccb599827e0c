/**
 * Lets Enter follow every link. Browsers do that for anchors with an address only, and those that
 * lead to no page have none.
 */
export function followLinksByKeyboard(): void {
  window.addEventListener(
    'keydown',
    (event) => {
      const { key, target } = event;
      const isLink = target instanceof HTMLElement && target.matches('[role="link"]:not([href])');
      if (key !== 'Enter' || !isLink) return;
      // Otherwise it would also press whatever has the focus after the link.
      event.preventDefault();
      target.click();
    },
    // Pressable views keep their keys from going further up.
    { capture: true },
  );
}
