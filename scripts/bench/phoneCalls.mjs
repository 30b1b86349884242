// Counts what the phone app's code does on the played phone.
import { statSync } from 'node:fs';
import { Session } from 'node:inspector';
import { setTimeout as wait } from 'node:timers/promises';
import { start } from '../../e2e/phone/traveller.mjs';

const SETTLING_MS = 3000;

const session = new Session();
session.connect();
session.post('Profiler.enable');
session.post('Profiler.startPreciseCoverage', { callCount: true, detailed: false });

/** How often the bundle's functions have run since the last time. */
export function takeCalls(bundle) {
  let functions = [];
  session.post('Profiler.takePreciseCoverage', (_error, { result }) => {
    functions = result.filter(({ url }) => url.endsWith(bundle)).flatMap((script) => script.functions);
  });
  const count = (...names) =>
    functions
      .filter(({ functionName }) => names.length === 0 || names.includes(functionName))
      .reduce((sum, { ranges }) => sum + ranges[0].count, 0);
  return {
    calls: count(),
    modules: count('loadModuleImplementation'),
    // Each look into the key store checks its key once.
    keyStore: count('ensureValidKey'),
  };
}

const frame = { x: 0, y: 0, width: 390, height: 844 };
const insets = { top: 24, right: 0, bottom: 0, left: 0 };

/** Until the tabs show, and what comes behind them. */
export async function measureStart(bundle, memory) {
  // What an earlier start has done doesn't count.
  takeCalls(bundle);
  const figures = await new Promise((resolve) => {
    let isThere = false;
    const onDraw = (views) => {
      const area = views.find(({ type }) => type === 'RNCSafeAreaProvider');
      if (area.children.length === 0) {
        // The empty app waits for it.
        setImmediate(() => phone.tell(area, 'topInsetsChange', { frame, insets }));
      } else if (!isThere && views.some(({ props }) => props.role === 'tab')) {
        isThere = true;
        resolve({ ...takeCalls(bundle), views: views.length });
      }
    };
    const phone = start({ name: 'The app', bundle }, { memory, onDraw });
  });
  await wait(SETTLING_MS);
  return { ...figures, later: takeCalls(bundle).calls, code: statSync(bundle).size };
}
