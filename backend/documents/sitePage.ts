import { escapeHtml } from '../core/page';

export interface SitePage {
  title: string;
  lead: string;
  sections: {
    heading: string;
    text: string;
    /** Named after what it shows. */
    picture: string;
    /** A page of the app, and what its link says. */
    link?: [path: string, label: string];
  }[];
  /** What the page tells the app around it. */
  message?: object;
}

const styles = `
  * { box-sizing: border-box; }
  body { margin: 0; min-height: 100vh; display: flex; flex-direction: column; color: #212121;
    font: 17px/1.6 -apple-system, "Segoe UI", Roboto, "Helvetica Neue", Arial, sans-serif; }
  header { padding: 56px 24px 40px; background: #191919; color: #fff; text-align: center; }
  h1 { margin: 0 auto 12px; max-width: 760px; font-size: 34px; line-height: 1.15; }
  header p { margin: 0 auto; max-width: 640px; color: #cacaca; }
  section { flex: 1; display: flex; flex-direction: column; min-height: 0; }
  section:nth-of-type(even) { background: #fafafa; }
  .picture { flex: 1; min-height: 120px; background-position: 0 30%; background-size: cover; }
  .text { padding: 28px 24px 36px; }
  h2 { margin: 0 0 8px; font-size: 24px; line-height: 1.25; }
  section p { margin: 0 0 16px; color: #48494a; }
  a { display: inline-block; padding: 10px 22px; border-radius: 24px; background: #191919; color: #fff;
    text-decoration: none; }
  a:hover, a:focus-visible { background: #404040; }
  @media (min-width: 767px) {
    h1 { font-size: 48px; }
    section { flex-direction: row; }
    section:nth-of-type(even) { flex-direction: row-reverse; }
    section > * { flex: 0 0 50%; }
    .text { align-self: center; padding: 32px clamp(32px, 6vw, 96px); }
  }`;

/**
 * A page of the site, which the app shows in a frame of a fixed height: its pictures take the room
 * that the texts leave. Links open in the app, not in the frame.
 */
export function drawSitePage({ title, lead, sections, message }: SitePage): string {
  const content = sections.map(({ heading, text, picture, link }) => {
    const [path, label] = link ?? [];
    return `<section><div class="picture" style="background-image:url(/assets/images/pages/${picture}.jpg)"></div>
<div class="text"><h2>${escapeHtml(heading)}</h2><p>${escapeHtml(text)}</p>${path ? `<a href="${path}">${label}</a>` : ''}</div></section>`;
  });
  const script = message
    ? `<script>(window.ReactNativeWebView || { postMessage: (text) => parent.postMessage(text, '*') }).postMessage('${JSON.stringify(message)}')</script>`
    : '';
  return `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<base target="_parent">
<title>${escapeHtml(title)}</title>
<style>${styles}</style>
</head>
<body><header><h1>${escapeHtml(title)}</h1><p>${escapeHtml(lead)}</p></header>${content.join('')}${script}</body>
</html>`;
}
