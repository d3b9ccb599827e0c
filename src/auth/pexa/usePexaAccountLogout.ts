export function usePexaAccountLogout(_container: unknown): void {}
