/** Runs before the journeys. Each of their workers reads the configuration, and the browser's path. */
export default async function findBrowser(): Promise<void> {
  // The runner would take an import at the top for an older kind of module.
  const { findChromium } = await import('../scripts/chromium.mjs');
  process.env.CHROMIUM = await findChromium();
}
