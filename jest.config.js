const preset = require('jest-expo/android/jest-preset');

const untransformed =
  '/node_modules/(?!((jest-)?react-native|@react-native(-community)?|expo(nent)?|@expo(nent)?/.*|@expo-google-fonts/.*|react-navigation|@react-navigation/.*|@brcv/.*|react-redux|@reduxjs/toolkit|immer))';

module.exports = {
  ...preset,
  resolver: 'react-native-worklets/jest/resolver.js',
  setupFiles: [...preset.setupFiles, 'react-native-gesture-handler/jestSetup'],
  setupFilesAfterEnv: ['<rootDir>/jest.setup.js'],
  testPathIgnorePatterns: ['/node_modules/', '<rootDir>/e2e/', '<rootDir>/android/', '<rootDir>/dist/', '<rootDir>/sandbox/'],
  transformIgnorePatterns: [untransformed],
};
