import { spawn } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { installPackages, root } from './setup.mjs';

await installPackages();

const children = new Set();
function stop() {
  for (const child of children) child.kill('SIGTERM');
  process.exit(130);
}
process.on('SIGINT', stop);
process.on('SIGTERM', stop);

/** Runs one check. Its output appears at its end, so that checks side by side stay readable. */
function check(name, command, args) {
  const startedAt = Date.now();
  return new Promise((resolve) => {
    const child = spawn(command, args, { cwd: root, stdio: ['ignore', 'pipe', 'pipe'] });
    children.add(child);
    let output = '';
    const collect = (data) => {
      output += data;
    };
    child.stdout.on('data', collect);
    child.stderr.on('data', collect);
    child.on('close', (code) => {
      children.delete(child);
      const seconds = ((Date.now() - startedAt) / 1000).toFixed(0);
      const passed = code === 0;
      console.log(`\n${passed ? '✓' : '✗'} ${name} (${seconds} s)\n${output.trimEnd()}`);
      resolve(passed);
    });
  });
}

function findTests(folder) {
  return readdirSync(join(root, folder), { withFileTypes: true }).flatMap((entry) => {
    const path = join(folder, entry.name);
    if (entry.isDirectory()) return findTests(path);
    return entry.name.endsWith('.test.ts') ? [path] : [];
  });
}

const node = process.execPath;

const journeys = ['playwright', 'test', '-c', 'e2e/playwright.config.ts'];

/** The journeys need the browser build; everything else stands by itself. */
async function checkInBrowser() {
  const build = await check('bundle for the browser', node, ['scripts/buildWeb.mjs']);
  if (!build) return [false];
  // Journeys measure what a person would see, so the other checks end first.
  await others;
  return [build, await check('journeys in the browser', 'npx', journeys)];
}

function runNodeTests(name, folder) {
  const options = ['--test', '--test-force-exit', '--test-reporter=dot'];
  return check(name, node, ['--import', 'tsx', ...options, ...findTests(folder)]);
}

/** The second bundle finds most of its work done by the first. */
async function checkPhone() {
  const build = await check('bundle for Android', node, ['scripts/buildAndroid.mjs']);
  const readable = ['scripts/buildAndroid.mjs', '--readable'];
  if (!build || !(await check('the same as text', node, readable))) return [false];
  return [build, await runNodeTests('the app on a phone', 'e2e/phone')];
}

const knip = ['knip', '--no-config-hints'];

const others = Promise.all([
  check('types', 'npx', ['tsc', '--noEmit', '-p', '.']),
  check('lint', 'npx', ['biome', 'check', '--error-on-warnings']),
  // Only with the first does a file count as used by the app itself; the second looks at tests, too.
  check('files that nothing uses', 'npx', [...knip, '--production', '--include', 'files,unlisted']),
  check('packages that package.json lacks', 'npx', [...knip, '--include', 'unlisted']),
  check('tests of the app', 'npx', ['jest', '--silent']),
  runNodeTests('tests of the auction house', 'backend'),
  checkPhone(),
]);

const results = [...(await checkInBrowser()), ...(await others).flat()];
const passed = results.filter(Boolean).length;
console.log(`\n${passed} passed, ${results.length - passed} failed`);
process.exitCode = passed === results.length ? 0 : 1;
