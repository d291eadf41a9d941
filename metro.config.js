const { getDefaultConfig } = require('expo/metro-config');

const { expo } = require('./app.config');

const config = getDefaultConfig(__dirname);

/** The build's values are part of what the cache keeps: with other values it begins anew. */
config.cacheVersion = JSON.stringify(expo.extra);

/** A module's code runs when it is first used, not when the app starts. */
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

/** The schema library carries its messages in fifty languages, which the app never shows. */
config.resolver.resolveRequest = (context, name, platform) =>
  name.endsWith('/locales/index.js') && context.originModulePath.includes('/zod/')
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

module.exports = config;
