import { act } from '@testing-library/react-native';

const TURNS = 10;

/**
 * Lets everything end that was begun: answers arrive, are drawn, and ask for more. It counts
 * turns and not time, as a busy machine may spend any time on the first of them.
 */
export async function settle() {
  for (let turn = 0; turn < TURNS; turn += 1) {
    await act(() => new Promise<void>((resolve) => setTimeout(resolve, 1)));
  }
}
