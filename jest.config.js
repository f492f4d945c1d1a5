const { transform } = require('jest-expo/jest-preset');

const scripts = '\\.[jt]sx?$';
const [babelJest, babelOptions] = transform[scripts];

module.exports = {
  preset: 'jest-expo',
  transform: { [scripts]: [babelJest, { ...babelOptions, plugins: [require.resolve('./jest.lazyImports')] }] },
  setupFiles: ['./jest.setup.ts', 'react-native-gesture-handler/jestSetup'],
  moduleNameMapper: {
    // Tests run the browser's twins: the phones' libraries have no native side here.
    '^(\\.{1,2}/.*)?platform/(\\w+)$': '$1platform/$2.web',
  },
  transformIgnorePatterns: [
    '/node_modules/(?!(react-native|@react-native|expo|@expo|@react-navigation|@miblanchard|@tornelo|immer|@reduxjs|react-redux|hono|@hono|htmlparser2|dom|entities))',
  ],
  testPathIgnorePatterns: ['/node_modules/', '/e2e/', '/dist/'],
};
