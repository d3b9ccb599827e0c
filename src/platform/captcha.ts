import { Recaptcha, RecaptchaAction } from '@google-cloud/recaptcha-enterprise-react-native';

export interface CaptchaClient {
  /** Gives a token that proves to the server that a person does this. */
  execute(action: string): Promise<string>;
}

export async function fetchClient(siteKey: string): Promise<CaptchaClient> {
  const client = await Recaptcha.fetchClient(siteKey);
  return { execute: (action) => client.execute(RecaptchaAction.custom(action)) };
}
