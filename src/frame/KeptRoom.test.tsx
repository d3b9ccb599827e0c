/*
 * Mounts two rooms under one name, one loaded and one loading, to see a measured height pass
 * between them through the store.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { show } from '../testing/show';
import { KeptRoom } from './KeptRoom';

test('a part that loads has the room that it took the last time', () => {
  show(
    <>
      <KeptRoom name="cards" isLoading={false} usualHeight={65} />
      <KeptRoom name="cards" isLoading usualHeight={65} />
    </>,
  );
  const [loaded, loading] = screen.getAllByTestId('room-cards');
  const layOut = (view: typeof loaded, height: number) =>
    fireEvent(view ?? screen.root, 'layout', { nativeEvent: { layout: { height } } });
  expect(loading).toHaveStyle({ height: 65 });
  layOut(loaded, 195);
  // A loading room's own layout isn't stored, so 60 must not replace 195.
  layOut(loading, 60);
  expect(loading).toHaveStyle({ height: 195 });
});
