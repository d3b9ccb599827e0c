/** @jest-environment jsdom */
import { TextDecoder, TextEncoder } from 'node:util';
import { act } from 'react';
import { createRoot } from 'react-dom/client';

// The test's browser lacks what addresses are read with.
Object.assign(globalThis, { TextDecoder, TextEncoder });
/**
 * Loaded with `require` because imports are hoisted: an `import` would run the module, which
 * parses an address as it loads, before the globals above are in place.
 */
const { HostedForm } = require('./HostedForm.web') as typeof import('./HostedForm.web');

jest.mock('../../../frame/SteadyBelow', () => ({
  ScreenScroll: jest.requireActual('react').createContext({ current: null }),
}));

/**
 * Must match the form service's base address in the settings the tests run with, as both the
 * frame's `src` and the origin of answers are compared with it.
 */
const SERVICE = 'https://forms.example.invalid';

test('only the form itself can command the page, and only its service is answered', () => {
  const place = document.body.appendChild(document.createElement('div'));
  const root = createRoot(place);
  act(() => root.render(<HostedForm formId="007" title="Form" query="a=b" scrolling="auto" />));
  const form = place.querySelector('iframe') as HTMLIFrameElement;
  const window7 = form.contentWindow as Window;
  const answers = jest.spyOn(window7, 'postMessage').mockImplementation(() => undefined);
  // By default a message comes from the frame's own window and the service's origin, so each call
  // below spells out only what differs.
  const send = (data: unknown, origin = SERVICE, source: Window = window7) =>
    act(() => void window.dispatchEvent(new MessageEvent('message', { data, origin, source })));

  expect(form.src).toBe(`${SERVICE}/007?a=b`);
  // Four messages that must change nothing: one from another window, one for form 8, one without
  // an id (`Number(undefined)` is NaN, which equals nothing) and one that isn't a string. The
  // height stays at its initial 539.
  send('setHeight:300:007', SERVICE, window);
  send('setHeight:300:8');
  send('setHeight:300');
  send({ height: 300 });
  expect(form.style.height).toBe('539px');
  expect(answers).not.toHaveBeenCalled();

  // Ids are compared as numbers, so "7" addresses the form "007".
  send('setHeight:800:7');
  expect(form.style.height).toBe('800px');
  expect(answers).toHaveBeenCalledWith(expect.stringContaining('"type":"urls"'), SERVICE);
  // "tall" becomes NaN, which is not above 0, so the height stays. The foreign origin gets no
  // answer, which leaves the count at one.
  send('setHeight:tall:7', 'https://elsewhere.example');
  expect(form.style.height).toBe('800px');
  expect(answers).toHaveBeenCalledTimes(1);

  act(() => root.unmount());
  send('setHeight:900:7');
  expect(answers).toHaveBeenCalledTimes(1);
});
