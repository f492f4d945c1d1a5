const { AndroidConfig } = require('expo/config-plugins');

const { assignStylesValue, getAppThemeGroup } = AndroidConfig.Styles;

/** Sets an item of the app's theme that Android knows since the version `targetApi`. */
module.exports = (mod, name, value, targetApi) => {
  mod.modResults = assignStylesValue(mod.modResults, { add: true, parent: getAppThemeGroup(), name, value, targetApi });
  return mod;
};
