const { sep } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const { expo } = require('./app.config');

const config = getDefaultConfig(__dirname);

/** The build's values are part of what the cache keeps: with other values it begins anew. */
config.cacheVersion = JSON.stringify(expo.extra);

/** What builds and journeys leave here comes and goes while the bundler watches. */
const leftovers = new RegExp(`^${[__dirname, '(dist|test-results)', ''].join(sep).replace(/[\\.]/g, '\\$&')}`);
config.resolver.blockList = [config.resolver.blockList, leftovers].flat().filter(Boolean);

/** A module's code runs when it is first used, not when the app starts. */
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

/**
 * What libraries load and the app never uses: the schema library's messages in fifty languages, and in the browser
 * lists that can be animated, with which each start would load the toolkit's whole list code.
 */
const isUnused = (name, { originModulePath }) =>
  (name.endsWith('/locales/index.js') && originModulePath.includes('/zod/')) ||
  (/\/Animated(Flat|Section)List$/.test(name) && originModulePath.includes('/react-native-web/'));

config.resolver.resolveRequest = (context, name, platform) =>
  isUnused(name, context) ? { type: 'empty' } : context.resolveRequest(context, name, platform);

/** What each start runs, more or less. A browser compiles functions in parentheses while it reads the script, not when they are called. */
const runsAtStart = new RegExp(
  [
    'node_modules/(react|react-dom|react-redux|react-native-(web|safe-area-context|screens)|@react-navigation|@reduxjs|redux|reselect)/',
    'node_modules/(immer|axios|inline-style-prefixer|css-in-js-utils|color[^/]*|expo-modules-core|@babel)/',
    'src/(reducers|providers|hooks|utils|navigation|platform)/',
  ].join('|'),
);

function compileEarly({ path, output: [{ data }] }) {
  if (runsAtStart.test(path)) data.code = data.code.replace(/^__d\((function.*\})\);?$/s, '__d(($1));');
}

/**
 * A browser reads several scripts side by side, but one from its beginning to its end: what a page loads first comes in
 * pieces of about this many characters, cut between modules.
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
  // A server that builds on request gets one text.
  return built.artifacts ? { ...built, artifacts: built.artifacts.flatMap(inPieces) } : built;
};

module.exports = config;
