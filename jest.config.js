const transformed = [
  '(jest-)?react-native',
  '@react-native(-community)?',
  'expo(nent)?',
  '@expo(nent)?/.*',
  '@expo-google-fonts/.*',
  'react-navigation',
  '@react-navigation/.*',
  '@sentry/react-native',
  '@twilio/video-react-native-sdk',
  'standard-navigation',
  'phosphor-react-native',
  'phoenix',
  'marked',
]

const testMatch = ['**/*.test.{ts,tsx}']

const onPhone = '\\.phone\\.test\\.tsx$'

const app = {
  testMatch,
  setupFilesAfterEnv: ['<rootDir>/scripts/jest.setup.ts'],
  preset: 'jest-expo/android',
  roots: ['<rootDir>/packages', '<rootDir>/src'],
  resolver: 'react-native-worklets/jest/resolver.js',
  // Tests run what the React Compiler makes of the code, like the app.
  transform: {
    '\\.[jt]sx?$': [
      'babel-jest',
      { caller: { name: 'metro', bundler: 'metro', platform: 'android', supportsReactCompiler: true } },
    ],
  },
  transformIgnorePatterns: [
    `/node_modules/(?!(${transformed.join('|')}))`,
    '/node_modules/react-native-reanimated/plugin/',
  ],
}

module.exports = {
  // Patience for busy machines; a test that holds is as quick as before.
  testTimeout: 30_000,
  projects: [
    {
      ...app,
      displayName: 'app',
      testPathIgnorePatterns: [onPhone],
      // Unit tests have no phone around them.
      moduleNameMapper: { '/bridges/((?!fakes$)\\w+)$': '<rootDir>/src/bridges/$1/fake.ts' },
    },
    // With the bridges' own side for phones.
    { ...app, displayName: 'phone', testMatch: ['**/*.phone.test.tsx'] },
    {
      displayName: 'platform',
      testMatch,
      testEnvironment: 'node',
      roots: ['<rootDir>/local-platform'],
      transform: {
        '\\.[jt]sx?$': ['babel-jest', { caller: { name: 'metro', bundler: 'metro', platform: 'web', isServer: true } }],
      },
    },
  ],
}
