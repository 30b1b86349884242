// *.test.ts is logic in plain Node, *.test.tsx is components.
const common = { cacheDirectory: '<rootDir>/.cache/jest' };

module.exports = {
  // For a busy machine: a test that passes isn't slower by it.
  testTimeout: 30_000,
  projects: [
    {
      ...common,
      displayName: 'logic',
      testEnvironment: 'node',
      testMatch: ['<rootDir>/src/**/*.test.ts', '<rootDir>/sandbox/**/*.test.ts'],
      transform: { '\\.[jt]sx?$': 'babel-jest' },
      moduleNameMapper: {
        '^react-native$': '<rootDir>/testing/react-native.stub.js',
        '^expo-localization$': '<rootDir>/testing/expo-localization.stub.js',
        '^@react-native-async-storage/async-storage$':
          '@react-native-async-storage/async-storage/jest/async-storage-mock',
      },
    },
    {
      ...common,
      displayName: 'ui',
      preset: 'jest-expo/ios',
      testMatch: ['<rootDir>/src/**/*.test.tsx'],
      setupFilesAfterEnv: ['<rootDir>/jest.setup.js'],
    },
  ],
};
