import axios, { AxiosError } from 'axios';
import { env } from '../../config/env';
import type { RecaptchaResult } from '../captcha/recaptcha';
import type { UserStatusResponse } from './types';

// Nobody is signed in yet: these calls carry neither a token nor the tenant.
const client = axios.create({ timeout: 30_000 });

/** Asks about an e-mail address. It fails with status 404 when no account has it. */
export async function checkUserStatusByEmail(
  email: string,
  recaptcha?: RecaptchaResult,
): Promise<UserStatusResponse> {
  const body = recaptcha ? { email, recaptcha } : { email };
  const { data } = await client.post<UserStatusResponse>(env.api.user.status, body);
  // Read as a record, a text would be that of an account whose password has to be set anew.
  if (data && typeof data !== 'object') {
    throw new AxiosError('The reply is no user status', AxiosError.ERR_BAD_RESPONSE);
  }
  return data;
}

/** Lets an account from before the migration set its password through the reset flow. */
export function prepUserForMigration(email: string) {
  return client.post<unknown>(env.api.user.prepForMigration, { email });
}
