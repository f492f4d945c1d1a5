const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const KEEPS_ORIENTATION = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY';

/** Since Android 16, tablets turn an app that asks for portrait, unless it has this. Android 17's SDK ends the exception. */
module.exports = (config) =>
  withAndroidManifest(config, (mod) => {
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(mod.modResults);
    activity.property = [{ $: { 'android:name': KEEPS_ORIENTATION, 'android:value': 'true' } }];
    return mod;
  });
