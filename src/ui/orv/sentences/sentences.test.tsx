/*
 * Checks how `OrvTextWithMultipleLinks` cuts a sentence into text and links, and where a press on
 * a link leads. The platform's openers are mocked, so no browser is started.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { openBrowser } from '../../../platform/links';
import { configureUrlOpener } from '../../urlOpener';
import { OrvTextWithMultipleLinks, type SentenceLink } from './OrvTextWithMultipleLinks';

// Jest lifts this above the imports, so `openBrowser` is already the mock.
jest.mock('../../../platform/links', () => ({ openBrowser: jest.fn(), openUrl: jest.fn() }));

const link = (text: string): SentenceLink => ({ text, linkData: { link: `/item/${text}` } });

// A text that doesn't occur is added as a link at the end: "Sold today" stays whole and "A"
// follows. Of two equal texts the first becomes the link, and " for A" stays plain.
test.each([
  ['Sold A and B today', ['A', 'B'], 'Sold A and B today'],
  ['Sold today', ['A'], 'Sold todayA'],
  ['Swap A for A', ['A'], 'Swap A for A'],
])('"%s" with links for %j', (sentence, texts, shown) => {
  const { toJSON } = render(
    <OrvTextWithMultipleLinks sentence={sentence} splitSentence={texts.map(link)} />,
  );
  // Joins the strings of the rendered tree in order, so that links and plain text read as one
  // sentence.
  const text = (node: unknown): string => {
    if (typeof node === 'string') return node;
    const { children } = node as { children?: unknown[] };
    return (children ?? []).map(text).join('');
  };
  expect(text(toJSON())).toBe(shown);
  expect(screen.getAllByRole('link')).toHaveLength(texts.length);
});

test('a link opens its page in the app, and an outside one in a window of its own', () => {
  // Returning true reports the address as handled in the app.
  const openInApp = jest.fn(() => true);
  configureUrlOpener({ openInApp });
  const outside = { text: 'terms', linkData: { link: 'https://example.com/', useAnchor: true } };
  render(
    <OrvTextWithMultipleLinks sentence="See A and terms" splitSentence={[link('A'), outside]} />,
  );
  fireEvent.press(screen.getByText('A'));
  fireEvent.press(screen.getByText('terms'));
  // Only the path got here; the address with `useAnchor` went to the browser.
  expect(openInApp.mock.calls).toEqual([['/item/A']]);
  expect(openBrowser).toHaveBeenCalledWith('https://example.com/', { newWindow: true });
});
