const { withAndroidStyles, withMainApplication } = require('expo/config-plugins');
const insertBefore = require('./insertBefore');
const setThemeItem = require('./setThemeItem');

const DELEGATE = 'androidx.appcompat.app.AppCompatDelegate';

/** In their dark mode, Xiaomi's phones recolour light apps by themselves. */
const withOwnColours = (config) =>
  withAndroidStyles(config, (mod) => setThemeItem(mod, 'android:forceDarkAllowed', 'false', '29'));

/**
 * The app is always light. Expo tells Android so only when the window has chosen its look already: on a dark phone with
 * three buttons, these would stand on a grey strip.
 */
module.exports = (config) =>
  withMainApplication(withOwnColours(config), (mod) =>
    insertBefore(mod, 'loadReactNative(this)', `${DELEGATE}.setDefaultNightMode(${DELEGATE}.MODE_NIGHT_NO)\n    `),
  );
