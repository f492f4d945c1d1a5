const { withAndroidStyles } = require('expo/config-plugins');
const setThemeItem = require('./setThemeItem');

/**
 * React Native measures a text by how far its letters advance. Since Android 15 the system breaks its lines by the
 * letters' outlines, which may be wider: the last word falls out of sight. React Native's issue 53286.
 */
module.exports = (config) =>
  withAndroidStyles(config, (mod) => setThemeItem(mod, 'android:useBoundsForWidth', 'false', '35'));
