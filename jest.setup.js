jest.mock('@react-native-async-storage/async-storage', () => require('@react-native-async-storage/async-storage/jest/async-storage-mock'));
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
// Without a layout, the list would render no rows.
jest.mock('@legendapp/list/react-native', () => ({
  LegendList: ({ data, keyExtractor, renderItem, ListHeaderComponent, ListFooterComponent }) => {
    const { createElement, Fragment } = require('react');
    const rows = data.map((item, index) => createElement(Fragment, { key: keyExtractor(item) }, renderItem({ item, index })));
    return [ListHeaderComponent, ...rows, ListFooterComponent];
  },
}));
// These modules need native code as soon as they are imported.
jest.mock('react-native-compressor', () => ({}));
jest.mock('expo-media-library', () => ({}));
jest.mock('expo-video', () => ({}));
jest.mock('expo-network', () => ({ addNetworkStateListener: () => ({ remove: () => {} }) }));

// Less than `testTimeout`, so that a failed test shows what it was waiting for.
require('@testing-library/react-native').configure({ asyncUtilTimeout: 15_000 });
