jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock.js'),
);

// A test has no idle time: what is fetched ahead would come after its end.
globalThis.requestIdleCallback = () => 0;
globalThis.cancelIdleCallback = () => undefined;
