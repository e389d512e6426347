const {getDefaultConfig} = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Runs a module when its first export is used, so that a screen's code doesn't run before it opens.
config.transformer.getTransformOptions = async () => ({
  transform: {experimentalImportSupport: false, inlineRequires: true},
});

// The barcode reader for browsers is a WebAssembly file.
config.resolver.assetExts.push('wasm');

// The build inlines these settings, so after a change it must not use cached modules.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

// In development, the bundler reads `.env` itself, even if Expo ignores it.
if (process.env.EXPO_NO_DOTENV) {
  config.resolver.blockList = [config.resolver.blockList, /[/\\]\.env[^/\\]*$/].flat();
}

module.exports = config;
