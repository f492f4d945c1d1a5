// react-native-web is published with Babel's slow stand-in for `{ ...a, ...b }`, and calls it for every element it draws.
module.exports = Object.assign;
