/** The phone's links are pressed; there are no keys to follow. */
export function followLinksByKeyboard(): void {}
