const { sep } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const { expo } = require('./app.config');

const config = getDefaultConfig(__dirname);

/** The cached modules contain the version and the build's values, so others need another cache. */
config.cacheVersion = JSON.stringify(expo);

/** Builds and end-to-end tests create and delete these files while Metro is watching. */
const leftovers = new RegExp(`^${(__dirname + sep).replace(/\W/g, '\\$&')}(dist|test-results)[\\\\/]`);
config.resolver.blockList = [config.resolver.blockList, leftovers].flat().filter(Boolean);

/** A changed reducer would replace the store with an empty one, which opens the log-in. Reload the app instead. */
config.resolver.unstable_forceFullRefreshPatterns = [/^src[\\/]reducers[\\/]/];

/** Runs a module when it is first used, not when the app starts. */
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

/** Windows has backslashes in paths. */
const withSlashes = (path) => path.replaceAll('\\', '/');

/**
 * Modules that libraries import but the app never uses: Zod's messages in fifty languages, and animated lists, which would load all list
 * code of React Native Web at each start.
 */
const isUnused = (name, { originModulePath }) =>
  (name.endsWith('/locales/index.js') && withSlashes(originModulePath).includes('/zod/')) ||
  (/\/Animated(Flat|Section)List$/.test(name) && withSlashes(originModulePath).includes('/react-native-web/'));

config.resolver.resolveRequest = (context, name, platform) =>
  isUnused(name, context) ? { type: 'empty' } : context.resolveRequest(context, name, platform);

const runsAtStart = new RegExp(
  [
    'node_modules/(react|react-dom|react-redux|react-native-(web|safe-area-context|screens)|@react-navigation|@reduxjs|redux|reselect)/',
    'node_modules/(immer|axios|inline-style-prefixer|css-in-js-utils|color[^/]*|expo-modules-core|@babel)/',
    'src/(reducers|providers|hooks|utils|navigation|platform)/',
  ].join('|'),
);

/** Browsers compile a function in parentheses while parsing the script, not at its first call. */
function compileEarly({ path, output: [{ data }] }) {
  if (runsAtStart.test(withSlashes(path))) data.code = data.code.replace(/^__d\((function.*\})\);?$/s, '__d(($1));');
}

/**
 * Approximate size, in characters, of the parts into which the first scripts are split. Browsers parse several scripts in parallel, but
 * each one sequentially.
 */
const pieceSize = 500_000;

function inPieces(script) {
  if (!script.filename.endsWith('.js') || script.metadata.isAsync) return [script];
  const pieces = [''];
  for (const module of script.source.split(/^(?=__d\()/m)) {
    if (pieces.at(-1).length > pieceSize) pieces.push('');
    pieces.push(pieces.pop() + module);
  }
  return pieces.map((source, index) => ({ ...script, source, filename: script.filename.replace('.js', `-${index + 1}.js`) }));
}

const serialize = config.serializer.customSerializer;

config.serializer.customSerializer = async (entry, preModules, graph, options) => {
  const { platform, dev } = graph.transformOptions;
  if (platform !== 'web' || dev) return serialize(entry, preModules, graph, options);
  graph.dependencies.forEach(compileEarly);
  const built = await serialize(entry, preModules, graph, options);
  // Only `expo export` gets a list of files. The development server expects a single text.
  return built.artifacts ? { ...built, artifacts: built.artifacts.flatMap(inPieces) } : built;
};

module.exports = config;
