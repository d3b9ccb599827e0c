// Runs in the page before the app: its clock, for what a tap changes and how smoothly it scrolls.
const times = [];

function note(time) {
  times.push(time);
  requestAnimationFrame(note);
}
requestAnimationFrame(note);

window.frameClock = {
  /** From the next click to the first frame in which the selector finds something. */
  fromClickTo: (selector) =>
    new Promise((resolve) => {
      const begin = () => {
        const startedAt = performance.now();
        const check = () => {
          if (document.querySelector(selector)) resolve(performance.now() - startedAt);
          else requestAnimationFrame(check);
        };
        requestAnimationFrame(check);
      };
      document.addEventListener('click', begin, { once: true, capture: true });
    }),
  /** Frames a second since then. */
  rateSince: (startedAt) =>
    (1000 * times.filter((time) => time >= startedAt).length) / (performance.now() - startedAt),
};
