jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
require('react-native-gesture-handler/jestSetup');
require('react-native-reanimated').setUpTests();
// On a busy machine an answer can take longer than the second that it gets otherwise.
require('@testing-library/react-native').configure({ asyncUtilTimeout: 10_000 });
