const { getDefaultConfig } = require('expo/metro-config');

const { expo } = require('./app.config');

const config = getDefaultConfig(__dirname);

/** The build's values are part of what the cache keeps: with other values it begins anew. */
config.cacheVersion = JSON.stringify(expo.extra);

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

module.exports = config;
