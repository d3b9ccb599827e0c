/*
 * Runs outside HTML through the cleaner and compares the exact result: what must stay, what goes
 * together with its content, and what loses only a tag or an attribute.
 */
import { cleanHtml } from './cleanHtml';

/**
 * The cleaner puts these attributes on links itself, after dropping the `target` they came with.
 */
const link = '<a target="_blank" rel="noopener noreferrer"';

// An attribute whose value is refused stays as a bare name, as in `<p style>` or `href>`. One
// refused declaration empties the whole style, and an address written with entities is refused
// like a plain one.
test.each([
  [
    'what makes up a description stays',
    '<p style="text-align:center">A <b>rare</b> card<br>&amp; 1 &lt; 2</p><img src="https://a.test/1.jpg" alt="Front">',
    '<p style="text-align:center;">A <b>rare</b> card<br>&amp; 1 &lt; 2</p><img src="https://a.test/1.jpg" alt="Front">',
  ],
  ['scripts go with their text', 'a<script>steal()</script>b<SCRIPT src="//x.test">', 'ab'],
  ['a script in a comment hides nothing', 'a<!-- <script> -->b', 'ab'],
  ['frames and forms go', '<form action="/pay"><iframe src="/"></iframe><input>Pay</form>', 'Pay'],
  [
    'event attributes go',
    '<p onclick="steal()">a</p><img src="/a" onerror=steal()>',
    '<p>a</p><img src="/a">',
  ],
  ['half a tag keeps nothing that runs', '<img src=x onerror=steal() ', '<img src>'],
  [
    'styles load and run nothing',
    '<p style="width:1px;position:fixed;background:url(javascript:a)">a</p>',
    '<p style>a</p>',
  ],
  [
    'links open outside',
    '<a href="https://a.test/?b=1" target="_top">a</a>',
    `${link} href="https://a.test/?b=1">a</a>`,
  ],
  ['script addresses go', '<a href="java&#115;cript:steal()">a</a>', `${link} href>a</a>`],
  ['pages within addresses go', '<a href="data:image/svg+xml,<svg>">a</a>', `${link} href>a</a>`],
])('%s', async (_, html, clean) => {
  expect(await cleanHtml(html)).toBe(clean);
});
