import { fireEvent, screen } from '@testing-library/react-native';
import { openBrowser } from '../../../platform/links';
import { show } from '../../../testing/show';
import { PolicyPage } from './PolicyPage';
import {
  bold,
  link,
  ordered,
  paragraph,
  section,
  subSections,
  table,
  titled,
  unordered,
} from './policy';

jest.mock('../../../platform/links');

const intro = { ...section('Intro', paragraph('Hello')), hideTitle: true };
const pages = [
  section(
    'Rules',
    ordered(
      'first',
      section(
        'Sale',
        ordered('bid', titled([bold('Pay'), ' soon'], ordered('card'), unordered('cash'))),
      ),
    ),
    unordered('loose', section('Group', unordered('member'))),
  ),
  section('Data', subSections(section('Names', paragraph('yours')), section('Places'))),
  section(
    'Links',
    paragraph('See ', link('the site', 'https://site.example'), { text: 'no link', link: true }),
    table(['Who', 'What'], [['one'], ['two', 'three']]),
  ),
].map((one) => ({ ...one, orderedTitle: true }));

const allText = () => {
  const texts: string[] = [];
  const walk = (node: unknown) => {
    if (typeof node === 'string') texts.push(node);
    else if (Array.isArray(node)) node.forEach(walk);
    else if (node) walk((node as { children?: unknown }).children);
  };
  walk(screen.toJSON());
  return texts.join('|');
};

test('lists are marked by their depth, and sections numbered by their place', () => {
  show(<PolicyPage title="Terms" introSection={[intro]} sections={pages} showTOC />);
  const text = allText();
  expect(text).toContain('Table of Contents|1. Rules|2. Data|3. Links');
  expect(text).toContain('1.|Rules|a.|first|b.|Sale|i.|bid|ii.|Pay| soon|1.|card|◦|cash');
  expect(text).toContain('◦|loose|◦|Group|•|member');
  expect(text).toContain('2.|Data|2.1|Names|yours|2.2|Places');
  // Only cells with several lines are lists.
  expect(text).toContain('Who|What|one|•|two|•|three');
  expect(text).not.toContain('Intro');
});

test('links to other sites open in a window of their own', () => {
  show(<PolicyPage title="Terms" introSection={[intro]} sections={pages} showTOC={false} />);
  expect(screen.getAllByRole('link')).toHaveLength(1);
  fireEvent.press(screen.getByText('the site'));
  expect(openBrowser).toHaveBeenCalledWith('https://site.example/', { newWindow: true });
});
