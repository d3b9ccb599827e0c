import { useCallback, useState } from 'react';

/** A value that comes both from a list and from live messages: whichever came last holds. */
export function useLatest<Value>(given: Value): [Value, (value: Value) => void] {
  const [held, setHeld] = useState({ given, value: given });
  const setValue = useCallback((value: Value) => setHeld((old) => ({ ...old, value })), []);
  if (!Object.is(held.given, given)) {
    setHeld({ given, value: given });
    return [given, setValue];
  }
  return [held.value, setValue];
}
