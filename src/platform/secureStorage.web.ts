/** Browsers have no store of their own for secrets: tokens live in the local storage. */
export { storage as secureStorage } from './storage';
