import { preparePackages, run } from '../scripts/prepare.mjs';

preparePackages();
run('npx', ['tsx', 'bench/bench.mjs']) || process.exit(1);
