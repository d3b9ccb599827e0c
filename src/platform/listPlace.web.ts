/** The rows of a list that is seen again take some frames to get their heights back. */
const MOST_FRAMES = 10;

/**
 * Nothing in a covered screen has a size, so that its lists forget how long they are and begin anew.
 * This brings them back to where they stood. Returns how to stop.
 */
export function keepPlace(scrollArea: unknown): () => void {
  const area = scrollArea as HTMLElement;
  let place = 0;
  let isCovered = false;
  const note = () => {
    if (!isCovered) place = area.scrollTop;
  };
  const restore = (frames: number) => {
    area.scrollTop = place;
    if (Math.abs(area.scrollTop - place) < 1 || frames === 0) isCovered = false;
    else requestAnimationFrame(() => restore(frames - 1));
  };
  const observer = new ResizeObserver(() => {
    if (area.clientHeight === 0) isCovered = true;
    else if (isCovered) restore(MOST_FRAMES);
  });
  area.addEventListener('scroll', note, { passive: true });
  observer.observe(area);
  return () => {
    area.removeEventListener('scroll', note);
    observer.disconnect();
  };
}
