// Browsers have everything that the identity library needs.
export {};
