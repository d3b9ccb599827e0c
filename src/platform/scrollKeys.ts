/** A phone has no keys that scroll. */
export function scrollByKeyboard(): void {}
