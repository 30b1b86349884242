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

// In browsers the stack navigator looks through the whole UI library, and so loads it, for an object that phones don't
// have any more. It does without, as it does there.
config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' &&
  name === '../InteractionManager' &&
  context.originModulePath.includes('@react-navigation')
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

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
