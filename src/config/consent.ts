/** Open the consent manager of the web site. The phone app has none. */
export function openOsanoConsentManager(): void {}
export function openConsentManager(): void {}
