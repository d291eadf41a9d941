import { preparePackages, run } from '../scripts/prepare.mjs';

preparePackages();
run('npx', ['tsx', 'bench/bench.mjs', ...process.argv.slice(2)]) || process.exit(1);
