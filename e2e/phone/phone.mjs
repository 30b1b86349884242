import { createHash, getRandomValues } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { createContext, runInContext } from 'node:vm';

/** What a phone keeps between two starts of the app. `storage` is what the app has stored before. */
export const createMemory = (storage) => ({
  language: 'en-GB',
  storage: { ...storage },
  keyChain: new Map(),
  files: new Map(),
});

/**
 * Runs the code of an exported app on a phone without a screen. `request` takes the place of the network,
 * `remoteValues` are Firebase's, `onError` hears of the exceptions that the app reports to the system, `onDraw` of every
 * new picture. `signIn` gets the address of the sign-in page and gives the one that it ends with. The answer's
 * `usedFunctions` names what the app has used of the native side.
 */
export function startPhone({ system, bundle, memory, request, remoteValues, onError, onDraw, signIn }) {
  const callable = {};
  const usedFunctions = new Set();
  let requests = 0;
  const send = async (id, method, url, headers, { string: body }, responseType) => {
    const tell = (event, ...details) => callable.RCTDeviceEventEmitter().emit(event, [id, ...details]);
    const reply = await request(url, { method, headers, body });
    tell('didReceiveNetworkResponse', reply.status, Object.fromEntries(reply.headers), reply.url);
    const encoding = responseType === 'base64' ? responseType : 'utf8';
    tell('didReceiveNetworkData', Buffer.from(await reply.arrayBuffer()).toString(encoding));
    tell('didCompleteNetworkResponse');
  };

  const size = { width: 390, height: 844, scale: 3, fontScale: 1 };
  const nativeModules = {
    DeviceInfo: { getConstants: () => ({ Dimensions: { window: size, screen: size } }) },
    EXDevLauncher: { manifestString: '{}' },
    ExceptionsManager: { reportException: onError },
    ExpoCrypto: {
      getRandomValues,
      digestStringAsync: async (_algorithm, text, { encoding }) =>
        createHash('sha256').update(text).digest(encoding),
    },
    ExpoCryptoAES: openEncryption,
    ExpoDevice: { osVersion: '16' },
    ExpoFetchModule: createFetchModule(request),
    // There only in Expo's demo app.
    ExpoGo: null,
    ExpoLocalization: { getLocales: () => [{ languageTag: memory.language }] },
    ExpoSecureStore: createKeyChain(memory.keyChain),
    ExpoSQLite: emptyDatabase,
    ExpoWebBrowser: {
      // iOS waits for the end of the page; on Android it comes as a link.
      openAuthSessionAsync: async (address) => ({ type: 'success', url: await signIn(address) }),
      async openBrowserAsync(address) {
        signIn(address).then((url) => callable.RCTDeviceEventEmitter().emit('url', { url }));
        return { type: 'opened' };
      },
    },
    ExponentConstants: { executionEnvironment: 'bare', manifest: JSON.stringify({ scheme: 'vantoro' }) },
    FileSystem: createFileSystem(memory.files),
    ImageLoader: { getSize: async () => Object.assign([1, 1], { width: 1, height: 1 }) },
    NativeAnimatedModule: finishedAnimations,
    NativeAnimatedTurboModule: finishedAnimations,
    NativeMicrotasksCxx: { queueMicrotask },
    // Asked only where error monitoring traces a start: one in a hundred.
    NativePerformanceCxx: { getSupportedPerformanceEntryTypes: () => [] },
    NativeRNFBTurboAnalytics: firebaseFunctions([
      ...['logEvent', 'setAnalyticsCollectionEnabled', 'setConsent', 'setDefaultEventParameters'],
      ...['setUserId', 'setUserProperty'],
    ]),
    NativeRNFBTurboApp: {
      getConstants: () => ({
        FIREBASE_RAW_JSON: '{}',
        NATIVE_FIREBASE_APPS: [{ appConfig: { name: '[DEFAULT]' }, options: {} }],
      }),
    },
    NativeRNFBTurboConfig: createRemoteConfigModule(remoteValues),
    Networking: {
      // Android numbers its requests itself; iOS is told the number and gives the rest in one record.
      sendRequest(first, second, id, headers, data, responseType) {
        if (typeof first === 'string') {
          return send(id, first, second, headers, data, responseType);
        }
        requests += 1;
        second(requests);
        return send(requests, first.method, first.url, first.headers, first.data, first.responseType);
      },
    },
    PlatformLocalStorage: {
      getAllKeys: (done) => done(null, Object.keys(memory.storage)),
      multiGet: (keys, done) =>
        done(
          null,
          keys.map((key) => [key, memory.storage[key] ?? null]),
        ),
      multiSet(entries, done) {
        Object.assign(memory.storage, Object.fromEntries(entries));
        done(null);
      },
      multiRemove(keys, done) {
        for (const key of keys) {
          delete memory.storage[key];
        }
        done(null);
      },
    },
    RNAppsFlyer: { getAppsFlyerUID: (tell) => tell(null, 'installation') },
    RNCNetInfo: { getCurrentState: async () => ({ isConnected: true }) },
  };
  const modules = new Proxy(nativeModules, {
    get: (_, module) =>
      nativeModules[module] === null
        ? null
        : withRest(nativeModules[module], (name) => usedFunctions.add(`${String(module)}.${String(name)}`)),
  });

  let views = [];
  let handleEvent;
  const placedViews = new Set();
  let shownModal;
  const lostModals = new Set();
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
      if (system === 'ios') {
        loseModals();
      }
      onDraw?.(getViews());
      setImmediate(tellLayouts);
    },
    registerEventHandler: (handler) => {
      handleEvent = handler;
    },
  };

  const app = createContext({
    ...{ atob, btoa, clearInterval, clearTimeout, setInterval, setTimeout, TextEncoder },
    console: withRest(),
    requestAnimationFrame: (draw) => setTimeout(() => draw(Date.now()), 16),
    cancelAnimationFrame: clearTimeout,
    expo: {
      modules,
      SharedRef: class {},
      reloadAppAsync: async () => void usedFunctions.add('reloadAppAsync'),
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

  return { usedFunctions, getViews, tell, emit };

  function getViews() {
    const withChildren = (view) =>
      lostModals.has(view.tag) || view.props.visible === false
        ? []
        : [view, ...view.children.flatMap(withChildren)];
    return views.flatMap(withChildren);
  }

  /** iOS shows one modal at a time over the screens: another one that comes meanwhile never appears. */
  function loseModals() {
    const findModals = ({ tag, type, props, children }) => {
      const isThere = type === 'RCTModalHostView' && props.visible !== false && !lostModals.has(tag);
      return isThere ? [tag] : children.flatMap(findModals);
    };
    const modals = views.flatMap(findModals);
    shownModal = modals.includes(shownModal) ? shownModal : modals[0];
    for (const modal of modals.filter((tag) => tag !== shownModal)) {
      lostModals.add(modal);
    }
  }

  /** An event of the phone, and not of a view. */
  function emit(event, details) {
    callable.RCTDeviceEventEmitter().emit(event, details);
  }

  function tell({ tag, instance }, event, details) {
    handleEvent(instance, event, { ...details, target: tag });
  }

  /** Nothing is measured, but what waits for its place, as the map does, gets the whole screen, once. */
  function tellLayouts() {
    for (const view of getViews().filter(({ tag, props }) => props.onLayout && !placedViews.has(tag))) {
      placedViews.add(view.tag);
      tell(view, 'topLayout', { layout: { x: 0, y: 0, width: size.width, height: size.height } });
    }
  }
}

/** Firebase copies the functions of its modules by their names, so each one that is called stands here. */
function firebaseFunctions(names, answer = {}) {
  return Object.fromEntries(names.map((name) => [name, async () => ({ result: null, constants: answer })]));
}

/** As the service does, it gives the defaults and over them what was fetched, once that is activated. */
function createRemoteConfigModule(remoteValues) {
  const values = {};
  const add = (added, source) => {
    for (const [key, value] of Object.entries(added)) {
      values[key] = { value, source };
    }
    return { result: null, constants: { values: { ...values } } };
  };
  return {
    ...firebaseFunctions(['fetch', 'setConfigSettings']),
    getConstants: () => ({ values: {} }),
    setDefaults: async (_app, defaults) => add(defaults, 'default'),
    activate: async () => add(remoteValues, 'remote'),
  };
}

/** The `fetch` of Expo: a request fills in the response that it was given. */
function createFetchModule(request) {
  class NativeResponse {
    addListener() {}
    removeAllListeners() {}
    get status() {
      return this.reply.status;
    }
    get url() {
      return this.reply.url;
    }
    get _rawHeaders() {
      return [...this.reply.headers];
    }
    text() {
      return this.reply.text();
    }
  }
  class NativeRequest {
    constructor(response) {
      this.response = response;
    }
    async start(url, { method, headers }, body) {
      this.response.reply = await request(url, { method, headers, body });
    }
    cancel() {}
  }
  return { NativeRequest, NativeResponse };
}

function createKeyChain(entries) {
  return {
    getValueWithKeyAsync: async (key) => entries.get(key) ?? null,
    setValueWithKeyAsync: async (value, key) => void entries.set(key, value),
    deleteValueWithKeyAsync: async (key) => void entries.delete(key),
  };
}

/** Keeps texts as they are. */
const openEncryption = {
  EncryptionKey: class {
    static generate = async () => ({ encoded: async () => 'key' });
    static import = async () => ({});
  },
  SealedData: class {
    static fromCombined = (bytes) => bytes;
  },
  encryptAsync: async (bytes) => ({ combined: async () => bytes }),
  decryptAsync: async (bytes) => bytes,
};

function createFileSystem(files) {
  class FileSystemFile {
    constructor(uri) {
      this.uri = uri;
    }
    get exists() {
      return files.has(this.uri);
    }
    get size() {
      return files.get(this.uri)?.length ?? 0;
    }
    validatePath() {}
    create() {}
    write = (content) => void files.set(this.uri, content);
    bytes = async () => files.get(this.uri);
    delete = () => void files.delete(this.uri);
  }
  /** There as long as it holds something. */
  class FileSystemDirectory extends FileSystemFile {
    get exists() {
      return this.listAsRecords().length > 0;
    }
    listAsRecords() {
      const uris = [...files.keys()].filter((uri) => uri.startsWith(`${this.uri.replace(/\/$/, '')}/`));
      return uris.map((uri) => ({ uri, isDirectory: false }));
    }
    delete = () => this.listAsRecords().forEach(({ uri }) => void files.delete(uri));
  }
  const folders = { documentDirectory: 'file:///documents/', cacheDirectory: 'file:///cache/' };
  return { ...folders, FileSystemFile, FileSystemDirectory };
}

/** Whatever moves arrives at once: a screen that closes is gone only then. What repeats itself never ends. */
const finishedAnimations = {
  queueAndExecuteBatchedOperations: null,
  startAnimatingNode(_id, _node, { iterations, toValue }, tellEnd) {
    if (iterations !== -1) {
      setImmediate(tellEnd, { finished: true, value: toValue });
    }
  },
};

const emptyDatabase = {
  defaultDatabaseDirectory: '/databases',
  NativeDatabase: class {
    async initAsync() {}
    async execAsync() {}
    async prepareAsync() {}
    async closeAsync() {}
  },
  NativeStatement: class {
    runAsync = async () => ({ lastInsertRowId: 0, changes: 0, firstRowValues: null });
    getAllAsync = async () => [];
    getColumnNamesAsync = async () => [];
    async finalizeAsync() {}
  },
};

/** Whatever else the app calls, or makes an object of, does nothing. */
function withRest(known, onUse = () => undefined) {
  const module = { getConstants: () => ({}), ...known };
  return new Proxy(module, {
    get(_, name) {
      onUse(name);
      return name in module ? module[name] : function nothing() {};
    },
  });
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
