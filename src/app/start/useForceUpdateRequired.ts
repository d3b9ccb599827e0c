import { useEffect, useState } from 'react';
import { apiClient } from '../../api/http/client';
import { env } from '../../config/env';
import { getVersion, PLATFORM } from '../../platform/device';
import { waitAtStart } from './waitAtStart';

/** Leaves the other checks of the start their time. */
const CHECK_TIME_LIMIT = 5_000;

export interface AppCompatibilityResponse {
  forceUpdate?: boolean;
  title?: string;
  message?: string;
}

async function checkCompatibility(): Promise<AppCompatibilityResponse | null> {
  const version = getVersion();
  console.log('Running version ', version);
  const reply = await waitAtStart(
    apiClient.post<AppCompatibilityResponse>(env.api.compatibility.url, {
      version,
      platform: PLATFORM,
    }),
    CHECK_TIME_LIMIT,
  );
  if (!reply) throw new Error('No answer in time');
  return reply.data.forceUpdate ? reply.data : null;
}

/**
 * Asks once whether this version may still run. Nothing while the answer is pending, the reply when
 * an update is due, else null: a failed check never keeps anybody out.
 */
export function useForceUpdateRequired(): AppCompatibilityResponse | null | undefined {
  const [compatibility, setCompatibility] = useState<AppCompatibilityResponse | null>();
  useEffect(() => {
    let isShown = true;
    checkCompatibility()
      .catch((error: unknown) => {
        console.error(
          'Unable to verify app compatibility',
          error instanceof Error ? error.message : error,
        );
        return null;
      })
      .then((answer) => {
        if (isShown) setCompatibility(answer);
      });
    return () => {
      isShown = false;
    };
  }, []);
  return compatibility;
}
