const { getDefaultConfig } = require('expo/metro-config');
const { createModuleIdFactory } = require('./scripts/lib/startModules');

const config = getDefaultConfig(__dirname);

// Failures are reported under the name of the function that failed, so names survive minifying.
config.transformer.minifierConfig = {
  keep_fnames: true,
  mangle: { keep_fnames: true },
  compress: { keep_fnames: true, reduce_funcs: false },
  // One letter beyond Latin, and a browser keeps every letter of the bundle in two bytes.
  output: { ascii_only: true },
};

// A module is evaluated when it is first used: the registration files name hundreds of services, the start needs few.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

config.resolver.resolveRequest = (context, name, platform) => {
  // In browsers the stack navigator looks through the whole UI library, and so loads it, for an object that phones don't
  // have any more. It does without, as it does there.
  if (
    platform === 'web' &&
    name === '../InteractionManager' &&
    context.originModulePath.includes('@react-navigation')
  ) {
    return { type: 'empty' };
  }
  // On phones the gesture library has React Native load its old renderer, too, for a function that is the same in the
  // new one. An update of React Native needs a look here: what else RendererImplementation.js takes from the old one.
  const isOldRenderer = platform !== 'web' && name === '../Renderer/shims/ReactNative';
  return context.resolveRequest(context, isOldRenderer ? '../Renderer/shims/ReactFabric' : name, platform);
};

config.serializer.createModuleIdFactory = createModuleIdFactory;

// The database and the reader of documents bring files of their own in browsers.
config.resolver.assetExts.push('wasm', 'worker.min.mjs');

config.transformer.asyncRequireModulePath = require.resolve('./src/platform/asyncRequire.js');

// Build settings stand as texts in the built code: another value must not meet an old cache.
config.cacheVersion = JSON.stringify(
  Object.entries(process.env)
    .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
    .sort(),
);

module.exports = config;
