type Values = Record<string, string | number | undefined>;

/** The query that fills fields of a form. Every value is encoded once, here. */
export function toFormQuery(values: Values): string {
  return Object.entries(values)
    .map(([field, value = '']) => `${field}=${encodeURIComponent(value)}`)
    .join('&');
}

/**
 * Adds what the page's own address says about further fields. It can't change what the page fills
 * in; a guest's address fills what the page leaves empty.
 */
export function completeFormQuery(
  pageQuery: string,
  { address, isGuest }: { address: Record<string, unknown>; isGuest: boolean },
): string {
  const ofPage = new URLSearchParams(pageQuery);
  const others = new URLSearchParams();
  for (const [field, values] of Object.entries(address)) {
    for (const value of [values].flat()) {
      if (typeof value !== 'string' || field === 'isIframeEmbed') continue;
      if (!ofPage.has(field)) others.append(field, value);
      else if (isGuest && !ofPage.get(field)) ofPage.set(field, value);
    }
  }
  return [others, ofPage, 'isIframeEmbed=1'].map(String).filter(Boolean).join('&');
}
