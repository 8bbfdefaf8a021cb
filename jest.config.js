/** Device doors are their fakes in every unit test, so no test mocks a library. */
module.exports = {
  preset: 'jest-expo/android',
  testMatch: ['<rootDir>/src/**/*.test.ts', '<rootDir>/src/**/*.test.tsx'],
  transformIgnorePatterns: [],
  moduleNameMapper: {
    '^@/device/([^/]+)$': '<rootDir>/src/device/$1/fake',
    '^@/(.*)$': '<rootDir>/src/$1',
    '^@sandbox/(.*)$': '<rootDir>/sandbox/$1',
  },
  // The first drawing of a file also loads React Native, which takes long beside seven other workers.
  testTimeout: 30_000,
  cacheDirectory: '<rootDir>/node_modules/.cache/jest',
  setupFilesAfterEnv: ['<rootDir>/src/testing/setup.ts'],
};
