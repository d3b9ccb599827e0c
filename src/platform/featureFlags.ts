import { Experiment } from '@amplitude/experiment-react-native-client';

export interface Variant {
  value?: string;
}

/** The remote flags as this installation last fetched them. */
export interface FeatureFlagClient {
  start(): Promise<void>;
  fetch(): Promise<void>;
  variant(key: string, fallback?: string): Variant;
}

/** Creates the flag client; it knows the user through the product analytics of the same key. */
export function createFeatureFlagClient(apiKey: string): FeatureFlagClient {
  const client = Experiment.initializeWithAmplitudeAnalytics(apiKey);
  return {
    start: () => client.start(),
    fetch: async () => {
      await client.fetch();
    },
    variant: (key, fallback) => client.variant(key, fallback),
  };
}
