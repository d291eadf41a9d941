/*
 * Runs the sandbox until it ends, turning failure into exit code 1.
 */
import { logInHint, preparePackages, run } from './prepare.mjs';

preparePackages();
console.info(logInHint);
run(process.execPath, ['node_modules/tsx/dist/cli.mjs', 'sandbox/main.ts']) || process.exit(1);
