import type { FeatureFlagClient } from './featureFlags';

/** Reads the flags record of the local auction house. Without one, every flag has its default. */
export function createFeatureFlagClient(_apiKey: string): FeatureFlagClient {
  let variants: Record<string, string> = {};
  const load = async () => {
    if (!process.env.EXPO_PUBLIC_AUCTION_HOUSE) return;
    const reply = await fetch('/flags');
    if (!reply.ok) throw new Error(`Flags answered ${reply.status}`);
    variants = (await reply.json()) as Record<string, string>;
  };
  return {
    start: load,
    fetch: load,
    variant: (key, fallback) => ({ value: variants[key] ?? fallback }),
  };
}
