import { env } from '../../config/env';
import { type CaptchaClient, fetchClient } from '../../platform/captcha';

/** Proves to the server that a person asks. */
export interface RecaptchaResult {
  token: string;
  siteKey: string;
}

/** The browser build is the phone app too, so it goes by the same key. */
const siteKey = env.recaptcha.siteKeys.android;

let client: CaptchaClient | undefined;

async function getClient(): Promise<CaptchaClient> {
  client ??= await fetchClient(siteKey);
  return client;
}

const mobileImpl = {
  /** Fetches the client ahead of the first token. If that fails, the first token fetches it. */
  load(): void {
    getClient().catch(() => undefined);
  },
  /** Phones show no badge. */
  showBadge(): void {},
  async execute(action: string): Promise<RecaptchaResult> {
    const token = await (await getClient()).execute(action);
    return { token, siteKey };
  },
};

export function getRecaptchaMobileImpl() {
  return mobileImpl;
}
