// What every command needs first: packages, a browser, the web build. Plain Node, since nothing is installed yet.
import { spawn, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { delimiter, dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { FIRST_AT_START } from './startModules.js';

export const root = join(dirname(fileURLToPath(import.meta.url)), '..', '..');
export const webRoot = join(root, 'dist', 'web');
export const emptyAppRoot = join(root, 'dist', 'empty-app');

const BUILD_SETTINGS = ['babel.config.js', 'metro.config.js', 'package-lock.json', 'scripts/lib'];
const BUILD_SOURCES = ['src', 'public', 'assets', 'index.ts', 'app.config.ts', ...BUILD_SETTINGS];
const EMPTY_APP = 'scripts/bench/emptyApp';
const QUIET_EXPO = { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };

export function run(command, args, { env = {}, ...options } = {}) {
  const { status, error } = spawnSync(command, args, {
    cwd: root,
    stdio: 'inherit',
    env: { ...process.env, ...env },
    ...options,
  });
  if (error) {
    throw error;
  }
  return status ?? 1;
}

export function runExpo(args, env = {}, project = root) {
  return run(process.execPath, [join(root, 'node_modules', 'expo', 'bin', 'cli'), ...args], {
    cwd: project,
    env: { ...QUIET_EXPO, ...env },
  });
}

function hashOf(paths, ...settings) {
  const hash = createHash('sha256');
  const add = (path) => {
    const full = join(root, path);
    if (!existsSync(full)) {
      return;
    }
    if (statSync(full).isDirectory()) {
      for (const name of readdirSync(full).sort()) {
        add(join(path, name));
      }
      return;
    }
    hash.update(path).update(readFileSync(full));
  };
  paths.forEach(add);
  for (const setting of settings) {
    hash.update(setting);
  }
  return hash.digest('hex');
}

/** Does the work only when what it depends on has changed since the last time. */
function onceFor(stamp, hash, work) {
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === hash) {
    return;
  }
  work();
  mkdirSync(dirname(stamp), { recursive: true });
  writeFileSync(stamp, hash);
}

export function ensureInstalled() {
  onceFor(join(root, 'node_modules', '.installed'), hashOf(['package.json', 'package-lock.json']), () => {
    console.log('Installing the packages (a minute or two) ...');
    if (
      run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
        shell: process.platform === 'win32',
      }) !== 0
    ) {
      fail('The packages could not be installed. Is the package registry reachable?');
    }
  });
}

/** Build settings that lead the app to the sandbox, given as its address or as the page's own origin. */
export function sandboxSettings(sandbox) {
  return {
    EXPO_PUBLIC_SANDBOX: sandbox,
    EXPO_PUBLIC_TELEMETRY_URL: 'https://telemetry.corvanta.example/events',
  };
}

export function buildForBrowser(output, env = {}, project = root) {
  console.log('Building the app for the browser ...');
  if (runExpo(['export', '--platform', 'web', '--output-dir', output], env, project) !== 0) {
    fail('The app could not be built.');
  }
  deferCommonCode(join(output, 'index.html'));
  compileAhead(output);
}

/** The bundler has the page load what only later parts have in common. src/platform/asyncRequire.js does that later. */
function deferCommonCode(page) {
  const commonCode = /<script src="([^"]*\/__common-[^"]*)" defer><\/script>/;
  const link = '<link rel="prefetch" as="script" href="$1" data-common-code />';
  writeFileSync(page, readFileSync(page, 'utf8').replace(commonCode, link));
}

/** What every start runs is compiled in so many parts, side by side. */
const FILES_OF_START = 4;

/**
 * A browser compiles most functions when they are first called, a good part of the start. So what every start runs
 * gets files of its own, and a word to the browser to compile them whole, side by side, while they arrive.
 */
function compileAhead(output) {
  const page = join(output, 'index.html');
  const html = readFileSync(page, 'utf8');
  const [tag, name] = html.match(/<script src="([^"]*\/index-[^"]*)\.js" defer><\/script>/);
  const modules = readFileSync(join(output, `${name}.js`), 'utf8').split(/\n(?=__[dr]\()/);
  const first = modules.findIndex((module) => module.includes(`,${FIRST_AT_START},[`));
  const share = modules.slice(first).join('').length / FILES_OF_START;
  const files = [modules.slice(0, first)];
  let size = share;
  for (const module of modules.slice(first)) {
    if (size >= share) {
      files.push(['//# allFunctionsCalledOnLoad']);
      size = 0;
    }
    files.at(-1).push(module);
    size += module.length;
  }
  const tags = files.map((lines, index) => {
    writeFileSync(join(output, `${name}-${index}.js`), lines.join('\n'));
    return `<script src="${name}-${index}.js" defer></script>`;
  });
  rmSync(join(output, `${name}.js`));
  writeFileSync(page, html.replace(tag, tags.join('')));
}

/** The app for the browser, led to the sandbox on whose origin it is served. */
export function ensureWebBuild() {
  const env = sandboxSettings('origin');
  const hash = hashOf(BUILD_SOURCES, JSON.stringify(env));
  onceFor(join(webRoot, '.built'), hash, () => buildForBrowser(webRoot, env));
}

/** What the benchmark holds the app against, built like it. */
export function ensureEmptyApp() {
  const hash = hashOf([EMPTY_APP, ...BUILD_SETTINGS]);
  onceFor(join(emptyAppRoot, '.built'), hash, () => buildForBrowser(emptyAppRoot, {}, join(root, EMPTY_APP)));
}

function findOnPath(names) {
  const folders = (process.env.PATH ?? '').split(delimiter);
  return names
    .flatMap((name) => folders.map((folder) => join(folder, name)))
    .find((path) => existsSync(path));
}

/** The browser that Playwright downloads, for systems where no package of their own can be installed. */
function downloadChromium() {
  const playwright = join(root, 'node_modules', '@playwright', 'test');
  run(process.execPath, [join(playwright, 'cli.js'), 'install', '--no-shell', 'chromium']);
  const path = createRequire(import.meta.url)(playwright).chromium.executablePath();
  return existsSync(path) ? path : undefined;
}

/** Nothing where none can be had. */
export function findOrInstallChromium() {
  const find = () =>
    process.env.CHROMIUM_PATH ||
    findOnPath(['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable']);
  if (!find() && process.getuid?.() === 0 && findOnPath(['apt-get'])) {
    console.log('Installing Chromium ...');
    const env = { DEBIAN_FRONTEND: 'noninteractive' };
    run('apt-get', ['update', '-qq'], { env, stdio: 'ignore' });
    run('apt-get', ['install', '-y', '-qq', 'chromium'], { env, stdio: 'ignore' });
  }
  return find() ?? downloadChromium();
}

export const NO_CHROMIUM =
  'Chromium is missing: install it, or set CHROMIUM_PATH to the browser’s executable.';

export function startTypeScript(file, env = {}) {
  return spawn(process.execPath, ['--import', 'tsx', join(root, file)], {
    cwd: root,
    stdio: 'inherit',
    env: { ...process.env, ...env },
  });
}

/** Ends with the child, and the child with us. */
export function follow(child) {
  for (const signal of ['SIGINT', 'SIGTERM']) {
    process.on(signal, () => child.kill(signal));
  }
  child.on('exit', (code) => process.exit(code ?? 0));
}

export function fail(message) {
  console.error(`\n${message}`);
  process.exit(1);
}
