const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// The app's configuration is written into the bundle: another one must not find the old bundle in the cache.
const { exp } = getConfig(__dirname, { skipSDKVersionRequirement: true, isPublicConfig: true });
config.cacheVersion = JSON.stringify(exp);

// The browser's code reader: named by its content, it is fetched when a camera first opens.
config.resolver.assetExts.push('wasm');

// A module of the built app runs when something first uses it, not all of them at the start.
config.transformer.getTransformOptions = async (_, { dev }) => ({
  transform: { experimentalImportSupport: true, inlineRequires: !dev },
});

// `npm run kit` shows the page of all controls in place of the app.
if (process.env.KIT) {
  config.resolver.resolveRequest = (context, name, platform) =>
    context.resolveRequest(context, name === './app/App' ? './gallery/App' : name, platform);
}
module.exports = config;
