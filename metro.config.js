const {getDefaultConfig} = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A module runs when its first export is used, so a screen costs nothing before it opens.
config.transformer.getTransformOptions = async () => ({
  transform: {experimentalImportSupport: false, inlineRequires: true},
});

// The settings are written into the modules: a changed one must not find those of another build.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

// These keep their parts for phones beside their ES modules alone.
const withoutCommonJs = /^@(aws-sdk|smithy)\//;
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(
    withoutCommonJs.test(name)
      ? {...context, mainFields: ['react-native', 'browser', 'module', 'main']}
      : context,
    name,
    platform,
  );

module.exports = config;
