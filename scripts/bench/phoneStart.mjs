// One start of the phone app whose code is named, told to the benchmark.
import { startSandbox } from '../../sandbox/server.ts';
import { measureStart } from './phoneCalls.mjs';

const [bundle] = process.argv.slice(2);
process.env.EXPO_PUBLIC_SANDBOX = (await startSandbox({ port: 0 })).address;
const figures = await measureStart(bundle);
process.send(figures, () => process.exit());
