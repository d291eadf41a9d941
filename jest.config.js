const preset = require('jest-expo/android/jest-preset');

const untransformed =
  '/node_modules/(?!((jest-)?react-native|@react-native(-community)?|expo(nent)?|@expo(nent)?/.*|@expo-google-fonts/.*|react-navigation|@react-navigation/.*|@brcv/.*|react-redux|@reduxjs/toolkit|immer))';

// Use a time zone with daylight saving time, or tests wouldn't find errors caused by clock changes.
process.env.TZ = 'America/New_York';

module.exports = {
  ...preset,
  resolver: 'react-native-worklets/jest/resolver.js',
  setupFiles: [...preset.setupFiles, 'react-native-gesture-handler/jestSetup'],
  setupFilesAfterEnv: ['<rootDir>/jest.setup.js'],
  roots: ['<rootDir>/src', '<rootDir>/uikit'],
  transformIgnorePatterns: [untransformed],
  // Rendering whole screens can take long on a busy machine.
  testTimeout: 20_000,
};
