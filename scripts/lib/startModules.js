// The build's modules have numbers, and stand in their order. Those that run before the first screen come last, so that
// the browser build can cut them off: see compileAhead in project.mjs.

/** Of these the start runs few or none, of the others nearly every one. */
const LATER = [
  /\/node_modules\/(@egjs|expo|expo-haptics|expo-modules-core|get-intrinsic|object-inspect|qs|react-is)\//,
  /\/node_modules\/react-native-(gesture-handler|reanimated|svg|worklets)\//,
  /\/node_modules\/react-native-web\/dist\/.*\/(Modal|modality|Switch|VirtualizeUtils)\//,
  /\/src\/(core\/networking\/images|data|devtools\/logging\/database|features|unusedByApp)\//,
  /\/src\/ui\/(forms|components\/(alerts|illustrations|lists|pullToRefresh|sheets|states))\//,
];
const AT_START = [
  /\/node_modules\/expo\/(src\/(async-require|launch|winter|Expo\.)|internal|virtual)/,
  /\/node_modules\/react-native-svg\/lib\/module\/(\w+\.web\.js$|index|web\/|lib\/(extract\/types|resolve|SvgTouchableMixin))/,
  /\/src\/features\/(account\/(get|language|signIn\/(set|should))|checkout\/store\/checkoutStep|consent\/(analytics|crm))/,
  /\/src\/features\/(flights\/flight|home\/((?!coast)[a-zH][^/]+$|appUpdate|startUp|storeRating)|hotels\/get)/,
  /\/src\/features\/(search\/(actions|form\/(Search[CP]|use)|model)|trips\/widgets)/,
  /\/src\/features\/.*(\/lazy[^/]*|registration|Group|Screens)\.tsx?$/,
  /\/src\/ui\/components\/(illustrations\/BrandMark|pullToRefresh\/PullArea)/,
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
