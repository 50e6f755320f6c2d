const transformed = [
  '(jest-)?react-native',
  '@react-native(-community)?',
  'expo(nent)?',
  '@expo(nent)?/.*',
  '@expo-google-fonts/.*',
  'react-navigation',
  '@react-navigation/.*',
  '@sentry(-internal)?/.*',
  '@twilio/video-react-native-sdk',
  'standard-navigation',
  'phosphor-react-native',
  'phoenix',
  'marked',
]

const testMatch = ['**/*.test.{ts,tsx}']

const onPhone = '\\.phone\\.test\\.tsx$'

/** Tests run what the React Compiler makes of the code, like the app. */
const transform = (platform) => ({
  '\\.[jt]sx?$': ['babel-jest', { caller: { name: 'metro', bundler: 'metro', platform, supportsReactCompiler: true } }],
})

/** Tests have no second thread for gestures, like the browser. */
const gestures = {
  '/installUIRuntimeBindings$':
    '<rootDir>/node_modules/react-native-gesture-handler/src/handlers/gestures/installUIRuntimeBindings.web.ts',
}

const app = {
  testMatch,
  setupFilesAfterEnv: ['<rootDir>/scripts/jest.setup.ts'],
  preset: 'jest-expo/android',
  roots: ['<rootDir>/packages', '<rootDir>/src'],
  moduleNameMapper: gestures,
  resolver: 'react-native-reanimated/jest/resolver.js',
  transform: transform('android'),
  transformIgnorePatterns: [
    `/node_modules/(?!(${transformed.join('|')}))`,
    '/node_modules/react-native-reanimated/plugin/',
  ],
}

const phone = {
  ...app,
  testMatch: ['**/*.phone.test.tsx'],
  setupFilesAfterEnv: [...app.setupFilesAfterEnv, '<rootDir>/scripts/phone.setup.ts'],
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
      moduleNameMapper: { ...gestures, '/bridges/((?!fakes$)\\w+)$': '<rootDir>/src/bridges/$1/fake.ts' },
    },
    // With the bridges' own side for phones.
    { ...phone, displayName: 'phone' },
    { ...phone, displayName: 'iphone', preset: 'jest-expo/ios', transform: transform('ios') },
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
