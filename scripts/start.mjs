import { spawn } from 'node:child_process';
import { checkConfig, portIsFree, preparePackages, stop } from './prepare.mjs';

const sandboxPort = Number(process.env.PORT ?? 4010);
const appPort = 8081;

preparePackages();
for (const port of [sandboxPort, appPort]) {
  if (!(await portIsFree(port))) stop(`Port ${port} is in use: stop what runs there, then start again.`);
}

const sandboxUrl = `http://localhost:${sandboxPort}`;
const env = {
  API_URL: sandboxUrl,
  WEBSOCKET_URL: sandboxUrl,
  APP_ENV: 'quality',
  ...process.env,
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
};
Object.assign(process.env, env);
checkConfig();

const programs = [
  spawn('npx', ['tsx', 'watch', '--clear-screen=false', 'sandbox/main.ts'], { stdio: ['ignore', 'inherit', 'inherit'], env }),
  spawn('npx', ['expo', 'start', '--port', String(appPort)], { stdio: 'inherit', env }),
];
for (const program of programs) program.on('exit', () => end());
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, end);

function end() {
  for (const program of programs) program.kill();
  process.exit();
}

while (await portIsFree(appPort)) await new Promise((resolve) => setTimeout(resolve, 300));
console.info(`\nOpen http://localhost:${appPort} and log in as cleaner@example.com with the password sandbox-demo.\n`);
