export const pexaSSOService = { signIn: async (): Promise<void> => undefined };
