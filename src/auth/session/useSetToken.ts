/*
 * Gives components one shared pair of token operations, the same object on each render.
 */
import { clearToken } from '../identity/tokenCache';
import { signInService } from './services';

const operations = { setToken: signInService.setToken, clearToken };

export function useSetToken() {
  return operations;
}
