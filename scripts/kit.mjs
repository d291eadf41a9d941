import { portIsFree, preparePackages, run, stop } from './prepare.mjs';

const port = 8082;

preparePackages();
if (!(await portIsFree(port))) stop(`Port ${port} is in use: stop what runs there, then start again.`);
console.info(`The kit opens at http://localhost:${port}`);
run('npx', ['expo', 'start', '--port', String(port)], {
  cwd: 'demo',
  env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_NO_TYPESCRIPT_SETUP: '1' },
});
