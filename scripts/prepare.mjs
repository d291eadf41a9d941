import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync, rmSync, statSync } from 'node:fs';
import { createRequire } from 'node:module';
import { createServer } from 'node:net';
import { findChromium, isExecutable } from './chromium.mjs';

const require = createRequire(import.meta.url);

/** Environment for the tools, so that they don't ask questions, send telemetry or use the network. */
export const quiet = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' };

/** The same for tests and benchmarks. Their builds ignore the addresses and keys of real servers. */
export const onlySandbox = { ...quiet, SANDBOX_ONLY: '1' };

export const logInHint = `Log in as cleaner@example.com with the password sandbox-demo, or sign up with the invitation code 246810.
Each SMS and e-mail appears here instead of being sent.`;

/** Ends the script with a message that says what to do. */
export function stop(sentence) {
  console.error(`\n${sentence}`);
  process.exit(1);
}

export function run(command, args, options = {}) {
  // On Windows, these two are scripts, which only a shell can start.
  const shell = process.platform === 'win32' && ['npm', 'npx'].includes(command);
  return spawnSync(command, args, { stdio: 'inherit', shell, ...options }).status === 0;
}

/** Checks the version of Node.js, and installs the packages if the lock file or the patches have changed. */
export function preparePackages() {
  const { engines } = JSON.parse(readFileSync('package.json', 'utf8'));
  if (!engines.node.split(' || ').some(includesThisNode)) stop(`This is Node.js ${process.versions.node}: install one of ${engines.node}.`);

  const installed = 'node_modules/.package-lock.json';
  const isOlder = (file) => statSync(file).mtimeMs <= statSync(installed).mtimeMs;
  if (existsSync(installed) && ['package-lock.json', 'patches'].every(isOlder)) return;
  console.info('Installing packages…');
  if (run('npm', ['ci', '--no-audit', '--no-fund'])) return;
  // npm creates this file even if a patch has failed.
  rmSync(installed, { force: true });
  stop('The packages could not be installed: see the messages above, then try again.');
}

/** Returns whether a range like "^22.13.0" or ">=25.0.0" includes the current version of Node.js. */
function includesThisNode(range) {
  const numbers = (version) => version.match(/\d+/g).map(Number);
  const [least, own] = [numbers(range), numbers(process.versions.node)];
  const first = own.findIndex((number, i) => number !== least[i]);
  return (first < 0 || own[first] > least[first]) && (range.startsWith('>=') || own[0] === least[0]);
}

/** Checks the build's values. A mistake ends the script with a short message. */
export function checkConfig() {
  try {
    require('../app.config.js');
  } catch (error) {
    stop(error.message);
  }
}

export function prepareChromium() {
  const { CHROMIUM } = process.env;
  if (CHROMIUM && !isExecutable(CHROMIUM)) stop(`CHROMIUM is "${CHROMIUM}", which is no program: set it to that of a Chromium.`);
  if (findChromium() || isExecutable(require('@playwright/test').chromium.executablePath())) return;
  console.info('Installing Chromium…');
  const isDebianRoot = process.getuid?.() === 0 && existsSync('/etc/debian_version');
  // Ubuntu has no such package.
  const hasPackage = isDebianRoot && run('apt-get', ['update']) && run('apt-get', ['install', '-y', 'chromium']);
  const install = ['playwright', 'install', 'chromium', ...(isDebianRoot ? ['--with-deps'] : [])];
  if (!hasPackage && !run('npx', install))
    stop('No Chromium was found or could be installed: install one, or name its program in CHROMIUM.');
}

/** Ends the script if the port is in use. `variable` is the environment variable for another port. */
export async function checkPort(port, variable) {
  if (!(await portIsFree(port))) stop(`Port ${port} is in use: stop what runs there, or choose another with ${variable}=${port + 1}.`);
}

export function portIsFree(port) {
  return new Promise((resolve) => {
    const server = createServer();
    server.once('error', () => resolve(false));
    server.listen(port, () => server.close(() => resolve(true)));
  });
}
