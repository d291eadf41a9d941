/*
 * Starts Expo in `demo` after installing packages and checking the port.
 */
import { checkPort, preparePackages, run } from './prepare.mjs';

const port = Number(process.env.APP_PORT ?? 8082);

// Reads `package.json` from the working directory.
preparePackages();
await checkPort(port, 'APP_PORT');
console.info(`The kit opens at http://localhost:${port}`);
run('npx', ['expo', 'start', '--port', String(port)], {
  cwd: 'demo',
  env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_NO_TYPESCRIPT_SETUP: '1' },
});
