import { readFileSync } from 'node:fs';
import { createContext, runInContext } from 'node:vm';

/**
 * Runs the code of an exported app on a phone without a screen. `storage` is what the app has stored before, `request`
 * takes the place of the network, and `onError` hears of the exceptions that the app reports to the system.
 */
export function startPhone({ bundle, storage, request, onError }) {
  const callable = {};
  let requests = 0;
  const send = async (id, method, url, headers, { string: body }) => {
    const tell = (event, ...details) => callable.RCTDeviceEventEmitter().emit(event, [id, ...details]);
    const reply = await request(url, { method, headers, body });
    tell('didReceiveNetworkResponse', reply.status, Object.fromEntries(reply.headers), reply.url);
    tell('didReceiveNetworkData', await reply.text());
    tell('didCompleteNetworkResponse');
  };

  const size = { width: 390, height: 844, scale: 3, fontScale: 1 };
  const nativeModules = {
    DeviceInfo: { getConstants: () => ({ Dimensions: { window: size, screen: size } }) },
    EXDevLauncher: { manifestString: '{}' },
    ExceptionsManager: { reportException: onError },
    ExpoLocalization: { getLocales: () => [{ languageTag: 'en-GB' }] },
    NativeMicrotasksCxx: { queueMicrotask },
    Networking: {
      // Android numbers its requests itself; iOS is told the number and gives the rest in one record.
      sendRequest(first, second, id, headers, data) {
        if (typeof first === 'string') {
          return send(id, first, second, headers, data);
        }
        requests += 1;
        second(requests);
        return send(requests, first.method, first.url, first.headers, first.data);
      },
    },
    PlatformLocalStorage: {
      multiGet: (keys, done) =>
        done(
          null,
          keys.map((key) => [key, storage[key] ?? null]),
        ),
      multiSet: (_entries, done) => done(null),
    },
    RNCNetInfo: { getCurrentState: async () => ({ isConnected: true }) },
  };
  const modules = new Proxy({}, { get: (_, name) => withRest(nativeModules[name]) });

  let views = [];
  let handleEvent;
  const change = (view, props) => ({ ...view, props: { ...view.props, ...props } });
  const screen = {
    createNode: (tag, type, _root, props, instance) => change({ tag, type, instance, children: [] }, props),
    cloneNodeWithNewProps: change,
    cloneNodeWithNewChildren: (view) => ({ ...view, children: [] }),
    cloneNodeWithNewChildrenAndProps: (view, props) => ({ ...change(view, props), children: [] }),
    appendChild: (parent, child) => parent.children.push(child),
    createChildSet: () => [],
    appendChildToSet: (set, child) => set.push(child),
    completeRoot: (_root, set) => {
      views = set;
    },
    registerEventHandler: (handler) => {
      handleEvent = handler;
    },
  };

  const app = createContext({
    ...{ clearTimeout, setInterval, setTimeout, TextEncoder },
    console: withRest(),
    requestAnimationFrame: (draw) => setTimeout(() => draw(Date.now()), 16),
    cancelAnimationFrame: clearTimeout,
    expo: {
      modules,
      SharedRef: class {},
      getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    },
    HermesInternal: { hasPromise: () => true },
    nativeFabricUIManager: withRest(screen),
    nativeModuleProxy: modules,
    nativeRuntimeScheduler: withRest({ unstable_now: Date.now, unstable_scheduleCallback: schedule }),
    RN$Bridgeless: true,
    RN$registerCallableModule: (name, get) => {
      callable[name] = get;
    },
    __reanimatedModuleProxy: new Proxy({}, { get: () => () => [] }),
    __workletsModuleProxy: new Proxy({}, { get: () => () => [] }),
  });
  runInContext(readFileSync(bundle, 'utf8'), app, { filename: bundle });
  callable.AppRegistry().runApplication('MobileApp', { rootTag: 1, fabric: true });

  const withChildren = (view) => [view, ...view.children.flatMap(withChildren)];
  return {
    getViews: () => views.flatMap(withChildren),
    tell: ({ tag, instance }, event, details) => handleEvent(instance, event, { ...details, target: tag }),
  };
}

/** Whatever else the app calls, or makes an object of, does nothing. */
function withRest(known) {
  const module = { getConstants: () => ({}), ...known };
  return new Proxy(module, { get: (_, name) => (name in module ? module[name] : function nothing() {}) });
}

function schedule(priority, run) {
  setImmediate(() => {
    const rest = run(false);
    if (rest) {
      schedule(priority, rest);
    }
  });
  return {};
}
