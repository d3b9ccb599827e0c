// Runs in the page before the app: its clock, for how smoothly it scrolls.
const times = [];

function note(time) {
  times.push(time);
  requestAnimationFrame(note);
}
requestAnimationFrame(note);

window.frameClock = {
  /** Frames a second since then. */
  rateSince: (startedAt) =>
    (1000 * times.filter((time) => time >= startedAt).length) / (performance.now() - startedAt),
};
