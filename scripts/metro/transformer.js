const expo = require('@expo/metro-config/babel-transformer');
const narrowImports = require('./narrowImports');

/** Expo's Babel step with one more plugin. */
module.exports = {
  ...expo,
  transform: (file) => expo.transform({ ...file, plugins: [narrowImports, ...(file.plugins ?? [])] }),
};
