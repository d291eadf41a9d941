import { spawn } from 'node:child_process';
import { checkConfig, checkPort, logInHint, preparePackages } from './prepare.mjs';

const sandboxPort = Number(process.env.PORT ?? 4010);
const appPort = Number(process.env.APP_PORT ?? 8081);

preparePackages();
await checkPort(sandboxPort, 'PORT');
await checkPort(appPort, 'APP_PORT');

const env = {
  SANDBOX_URL: `http://localhost:${sandboxPort}`,
  ...process.env,
  SANDBOX_APP_URL: `http://localhost:${appPort}`,
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
};
Object.assign(process.env, env);
checkConfig();

// A restart clears the sandbox's data, so changes of the app, whose texts it uses, don't cause one.
const sandbox = ['watch', '--clear-screen=false', '--exclude=src', 'sandbox/main.ts'];

// Don't start these with npx: it can exit and leave the program running.
const node = (args, stdio) => spawn(process.execPath, args, { stdio, env });
const programs = [
  node(['node_modules/tsx/dist/cli.mjs', ...sandbox], ['ignore', 'inherit', 'inherit']),
  node(['node_modules/expo/bin/cli', 'start', '--port', String(appPort)], 'inherit'),
];
for (const program of programs) program.on('exit', () => end());
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, end);

function end() {
  for (const program of programs) program.kill();
  process.exit();
}

const wait = (milliseconds) => new Promise((resolve) => setTimeout(resolve, milliseconds));
const isReady = () =>
  fetch(`http://localhost:${appPort}/status`).then(
    ({ ok }) => ok,
    () => false,
  );
while (!(await isReady())) await wait(300);
// Wait, so that the message appears below Metro's menu.
await wait(1500);
console.info(`
Open http://localhost:${appPort} and wait up to half a minute, because the first page is being built.
${logInHint}
`);
