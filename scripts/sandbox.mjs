import { preparePackages, run } from './prepare.mjs';

preparePackages();
run(process.execPath, ['node_modules/tsx/dist/cli.mjs', 'sandbox/main.ts']) || process.exit(1);
