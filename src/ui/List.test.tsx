/*
 * Checks the keys that `List` hands down, not what it draws, with React Native's `FlatList` in
 * place of the real list component.
 */
import { render, screen } from '@testing-library/react-native';
import { FlatList, Text } from 'react-native';
import { List } from './List';

jest.mock('@legendapp/list/react-native', () => ({
  LegendList: jest.requireActual('react-native').FlatList,
}));

test('rows whose records lack an id have keys of their own', () => {
  const records = [{ id: 'a' }, {}, {}] as { id: string }[];
  render(<List data={records} keyExtractor={({ id }) => id} renderItem={() => <Text>Row</Text>} />);
  const { keyExtractor } = screen.UNSAFE_getByType(FlatList).props;
  // The keys are 'a', '1' and '2', the last two from the index.
  expect(new Set(records.map(keyExtractor)).size).toBe(3);
});
