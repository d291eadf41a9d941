const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

/** A module's code runs when it is first used, not when the app starts. */
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

/** The schema library carries its messages in fifty languages, which the app never shows. */
config.resolver.resolveRequest = (context, name, platform) =>
  name.endsWith('/locales/index.js') && context.originModulePath.includes('/zod/')
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

module.exports = config;
