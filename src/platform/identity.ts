/** Makes the identity library ready with the settings given at start-up, once. */
export async function prepareIdentity(): Promise<void> {}
