const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// The settings are written into the bundle: other settings must not find the old bundle in the cache.
config.cacheVersion = JSON.stringify(getConfig(__dirname, { skipSDKVersionRequirement: true }).exp.extra);

// `npm run kit` shows the page of all controls in place of the app.
if (process.env.KIT) {
  config.resolver.resolveRequest = (context, name, platform) =>
    context.resolveRequest(context, name === './app/App' ? './kit/App' : name, platform);
}
module.exports = config;
