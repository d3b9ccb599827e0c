/** @jest-environment jsdom */
import {
  getOrvDataFromLocalStorage,
  outsideElementMouseClick,
  removeOrvDataFromLocalStorage,
  setOrvDataToLocalStorage,
} from './browser';

test('presses outside of an element are heard until one stops listening', () => {
  // The inner element is a child of the picker, so a press on it tests `contains` and not mere
  // equality.
  document.body.innerHTML = '<div id="picker"><b id="inside"></b></div><i id="outside"></i>';
  // The listener sits on the document, which a press on an element reaches only if it bubbles.
  const press = (id: string) =>
    document.getElementById(id)?.dispatchEvent(new MouseEvent('mousedown', { bubbles: true }));
  const close = jest.fn();
  const stop = outsideElementMouseClick(document.getElementById('picker') as Node, close);

  press('inside');
  expect(close).not.toHaveBeenCalled();
  press('outside');
  expect(close).toHaveBeenCalledTimes(1);
  stop();
  press('outside');
  expect(close).toHaveBeenCalledTimes(1);
});

test('the browser keeps values until they are removed', () => {
  setOrvDataToLocalStorage('view', 'grid');
  expect(getOrvDataFromLocalStorage('view')).toBe('grid');
  removeOrvDataFromLocalStorage('view');
  // The storage answers null for a removed key, which the helper turns into undefined.
  expect(getOrvDataFromLocalStorage('view')).toBeUndefined();
});
