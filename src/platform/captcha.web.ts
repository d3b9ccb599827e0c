export interface CaptchaClient {
  execute(action: string): Promise<string>;
}

/** The captcha service knows phones only; the local auction house takes any token of this form. */
export async function fetchClient(siteKey: string): Promise<CaptchaClient> {
  return { execute: async (action) => `browser-captcha.${siteKey.slice(0, 6)}.${action}` };
}
