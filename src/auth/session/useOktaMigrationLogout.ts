/**
 * Does nothing when called: it reads no state and sets up no effect.
 */
export function useOktaMigrationLogout(): void {}
