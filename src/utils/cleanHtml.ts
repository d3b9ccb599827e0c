/** What a browser shows nothing of, with all that stands in it. */
const unseen =
  /<!--.*?(?:-->|$)|<(script|style|template|title|textarea|select|iframe|object|noscript|noembed|noframes|xmp)\b.*?(?:<\/\1\b[^>]*>|$)/gis;

/**
 * HTML from outside, without anything that could run, load a page or send a form. Its links open
 * outside the app.
 */
export async function cleanHtml(html: string): Promise<string> {
  const { filterXSS, getDefaultWhiteList, safeAttrValue } = await import('xss');
  const allowed = Object.entries(getDefaultWhiteList()).map(([tag, attributes = []]) => [
    tag,
    [...attributes.filter((name) => name !== 'target'), 'style'],
  ]);
  const clean = filterXSS(html.replace(unseen, ''), {
    whiteList: Object.fromEntries(allowed),
    stripIgnoreTag: true,
    safeAttrValue(tag, name, value, cssFilter) {
      const safe = safeAttrValue(tag, name, value, cssFilter);
      return name === 'href' && safe.startsWith('data:') ? '' : safe;
    },
  });
  return clean.replace(/<a(?=[ >])/g, '<a target="_blank" rel="noopener noreferrer"');
}
