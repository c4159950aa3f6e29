// All store owners live in this time zone, so the tests use it too.
process.env.TZ = 'Asia/Manila';

const moduleNameMapper = {
  '^@/notes/(.*)$': '<rootDir>/docs/example/notes/$1',
  '^@/(.*)$': '<rootDir>/src/$1',
  '^expo/virtual/env$': '<rootDir>/scripts/jest/env.js',
};
const setupFiles = ['<rootDir>/scripts/jest/setup.js'];
const testRunner = '<rootDir>/scripts/jest/runner.js';

module.exports = {
  // On a fresh clone or a busy machine, a test may have to wait until the files that it imports are compiled.
  testTimeout: 120_000,
  projects: [
    {
      displayName: 'rules',
      testEnvironment: 'node',
      testMatch: ['<rootDir>/{src,sandbox,scripts}/**/*.test.ts'],
      transform: { '\\.[jt]sx?$': 'babel-jest' },
      moduleNameMapper: {
        ...moduleNameMapper,
        '^(react-native|@react-navigation/native)$': '<rootDir>/scripts/jest/reactNative.js',
      },
      setupFiles,
      testRunner,
    },
    {
      displayName: 'screens',
      preset: 'jest-expo/android',
      testMatch: ['<rootDir>/{src,docs}/**/*.test.tsx'],
      moduleNameMapper,
      setupFiles,
      testRunner,
      setupFilesAfterEnv: ['<rootDir>/scripts/jest/patience.js'],
      // These packages are ES modules, so Jest has to compile them.
      transformIgnorePatterns: [
        '/node_modules/(?!(react-native|@react-native|expo|@expo|@react-navigation|react-redux|@reduxjs|immer|redux|reselect))',
      ],
    },
  ],
};
