/*
 * Wraps the HTML in a page of its own and shows it in a web view. The page posts its height as
 * text, `followHeight` stores it, and the new height goes back into the view's style.
 */
import { memo, useCallback, useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from '../../../platform/webView';
import { fontFamily, grays } from '../../../ui/theme/tokens';
import { useCleanHtml } from '../../../ui/useCleanHtml';

/** The description of a lot, which comes as HTML, on a page as high as it needs. */
export const LotDescription = memo(function LotDescription({
  description,
}: {
  description?: string;
}) {
  const body = useCleanHtml(description);
  const html = useMemo(() => makePage(body), [body]);
  // Nothing is visible until the page has posted its first height.
  const [height, setHeight] = useState(0);
  const followHeight = useCallback((message: string) => {
    // `Number('')` is 0 and would fold the view up, so an empty message counts as no number. '340'
    // sets 340, while 'abc' and '-5' keep the last height.
    const newHeight = message === '' ? Number.NaN : Number(message);
    if (Number.isFinite(newHeight) && newHeight >= 0) setHeight(newHeight);
  }, []);
  if (!body) return null;
  return <WebView html={html} onMessage={followHeight} style={[styles.view, { height }]} />;
});

const styles = StyleSheet.create({ view: { width: '100%', marginBottom: 10 } });

/** Posts its height at first, and again when pictures or the width of the window change it. */
const tellHeight = `
  const app = window.ReactNativeWebView || { postMessage: (text) => parent.postMessage(text, '*') };
  const tell = () => app.postMessage(String(document.body.scrollHeight));
  new ResizeObserver(tell).observe(document.body);
`;

/**
 * The page doesn't inherit the app's styles, so colour and font are written into it. The script
 * comes after the content because it needs `document.body` to exist.
 */
function makePage(body: string): string {
  return `<!DOCTYPE html>
<html>
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1">
    <style>
      body { margin: 0; overflow: hidden; overflow-wrap: break-word; }
      p { margin: 0; padding-top: 10px; }
      img { max-width: 100%; height: auto; }
      body, p {
        color: ${grays.textGray};
        font: 400 12px/1.5 ${fontFamily.AreaNormal}, Helvetica, sans-serif;
      }
    </style>
  </head>
  <body>${body}<script>${tellHeight}</script></body>
</html>`;
}
