// The build's modules have numbers, and stand in their order. Those that run before the first screen come last, so that
// the browser build can cut them off: see compileAhead in project.mjs.

/** Of these the start runs few or none, of the others nearly every one. */
const LATER = [
  /\/node_modules\/(@egjs|expo|expo-modules-core|get-intrinsic|object-inspect|qs)\//,
  /\/node_modules\/react-native-(gesture-handler|reanimated|svg|worklets)\//,
  /\/src\/(data|features|unusedByApp|ui\/(forms|components\/(illustrations|sheets)))\//,
];
const AT_START = [
  /\/node_modules\/react-native-svg\/lib\/module\/(\w+\.web\.js$|web\/|lib\/(resolve|SvgTouchableMixin))/,
  /\/src\/features\/(home\/([^/]+$|appUpdate|startUp|storeRating)|search\/(form\/Search|model)|trips\/widgets)/,
  /\/src\/features\/.*(registration|Group)\.tsx?$/,
];

const runsAtStart = (path) =>
  AT_START.some((paths) => paths.test(path)) || !LATER.some((paths) => paths.test(path));

/** Has the entry file, which is counted before all others, and is above the number of everything that runs later. */
const FIRST_AT_START = 10_000;

function createModuleIdFactory() {
  const numbers = new Map();
  return (path) => {
    if (!numbers.has(path)) {
      numbers.set(path, numbers.size + (runsAtStart(path) ? FIRST_AT_START : 0));
    }
    return numbers.get(path);
  };
}

module.exports = { createModuleIdFactory, FIRST_AT_START };
