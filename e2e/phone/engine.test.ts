import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { test } from 'node:test';
import { findBundle } from './openPhone';

/** What browsers and Node.js have and the phone's engine lacks: a call of it ends the app. */
const missing = [
  /\.toSorted\(/g,
  /\.getOrInsert(Computed)?\(/g,
  /\b(Object|Map)\.groupBy\b/g,
  /\bPromise\.(try|withResolvers)\b/g,
  /\bArray\.fromAsync\b/g,
  /\bRegExp\.escape\b/g,
  /\b(new|instanceof) (FinalizationRegistry|SharedArrayBuffer)\b/g,
  /\bIntl\.(?!Collator|DateTimeFormat|NumberFormat|getCanonicalLocales)\w+/g,
  // Iterators have no methods but `next`.
  /(\.(values|keys|entries)\(\)|\.matchAll\([^()]*\))\.(?!next\b)\w+\(/g,
  // It runs these but answers `undefined`. Babel's settings for this engine make others of them.
  /\basync ?\([^()]*[.={[][^()]*\) ?=>/g,
];

/** Who asks first whether it is there does without it. */
function isAskedFor(call: string, context: string): boolean {
  const name = call.match(/\w+/g)?.at(-1);
  return new RegExp(`typeof [\\w.]*\\b${name}\\b`).test(context);
}

test('the bundle calls nothing that the phone’s engine lacks', () => {
  const bundle = readFileSync(findBundle(), 'utf8');
  const calls = missing.flatMap((pattern) =>
    [...bundle.matchAll(pattern)].flatMap(({ 0: call, index }) => {
      const context = bundle.slice(Math.max(0, index - 100), index + call.length);
      return isAskedFor(call, context) ? [] : [context];
    }),
  );
  assert.deepEqual(calls, []);
});
