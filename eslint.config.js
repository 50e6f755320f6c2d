const { defineConfig } = require('eslint/config')
const expo = require('eslint-config-expo/flat')
const a11y = require('eslint-plugin-react-native-a11y')
const tseslint = require('typescript-eslint')

/** Imports go one way: a folder may import those of its own row and of the rows above it. Rings: scripts/cycles.ts. */
const layers = [
  ['packages/tokens'],
  ['packages/icons', 'packages/utils', 'packages/formatters'],
  ['packages/hooks'],
  ['packages/shared-ui'],
  ['packages/native-ui', 'packages/forms'],
  ['packages/device-kit'],
  ['src/bridges'],
  ['src/utils'],
  ['src/hooks'],
  ['src/components'],
  ['src/screens'],
  ['src/app'],
  ['sketches'],
]

const zones = layers.flatMap((row, index) =>
  layers
    .slice(index + 1)
    .flat()
    .map((from) => ({
      target: row,
      from,
      // The global atoms are the one part of src/app that lower layers may import.
      except: from === 'src/app' ? ['./store/atoms'] : [],
      message:
        'Imports go one way (see the layers in eslint.config.js): declare here what is needed, supply it from above.',
    })),
)

/** The parts of which all form fields are made draw with these few, and import no field themselves. */
zones.push({
  target: 'packages/shared-ui/src/field',
  from: 'packages/shared-ui/src',
  except: [
    'field',
    'ActivityIndicator',
    'AssistiveText',
    'kitTexts.ts',
    'LiveRegion.tsx',
    'PressableOpacity',
    'Stack',
    'Text',
    'Typography',
  ],
  message: 'Form fields stand on this folder: what they share moves into it.',
})

const bridgedPackages = [
  '@sentry/*',
  '@react-native-firebase/*',
  'react-native-branch',
  'react-native-keychain',
  '@react-native-async-storage/*',
  '@react-native-community/netinfo',
]

const discouraged = [
  {
    selector: 'ReturnStatement > ObjectExpression > SpreadElement[argument.name="query"]',
    message: 'A copy reads every field, and draws again whenever a read begins or ends: take extendResult.',
  },
  {
    selector: 'JSXAttribute[name.name=/^accessibility(Role|State|Value|Label|LabelledBy)$/]',
    message: 'Use role and aria-… (aria-label, aria-disabled, aria-checked …): both phones and the browser know them.',
  },
  {
    selector:
      'JSXOpeningElement[name.name="View"]:has(> JSXAttribute[name.name="role"][value.value="img"]):not(:has(> JSXAttribute[name.name="accessible"]))',
    message: 'Phones leave out a view that only lays out, and its name with it: take NamedPicture.',
  },
  {
    selector: 'JSXMemberExpression[object.name="Animated"][property.name="FlatList"]',
    message: 'Browsers do without it, or lists would load with the sign-in: take AnimatedFlatList.',
  },
  {
    selector: 'JSXOpeningElement[name.name=/^(Text|Typography)$/] Property[key.name="pointerEvents"]',
    message: 'An Android phone lets no press through a text: put it into a view with this.',
  },
  {
    selector: 'ImportExpression[source.value=/^[^.]/]',
    message:
      "In a browser it fails while the package's script isn't there: import a file of ours that uses the package.",
  },
]

const handsOverPromise = [
  'JSXAttribute[name.name=/^on(Press|Confirm)$/] > JSXExpressionContainer',
  'Property[key.name="onPress"]',
].map((place) => ({
  selector: `${place} > ArrowFunctionExpression > UnaryExpression[operator="void"]`,
  message: 'Return the promise: until it has ended, the button takes no second press.',
}))

/** Kit views in whose place the app has its own of the same name, such as a choice in a drawer for one in a popover. */
const replaced = [
  'Avatar',
  'FormDatePickerField',
  'FormSelectField',
  'FormTimePickerField',
  'Logo',
  'Menu',
  'MenuItem',
  'Modal',
  'Popover',
  'PromptDialog',
  'SelectField',
  'StatusBanner',
  'useClipboard',
]
const replacedName = `/^(${replaced.join('|')})$/`

module.exports = defineConfig([
  { ignores: ['dist/', 'build/', '.look/', '.expo/', 'android/', 'ios/', 'node_modules/'] },
  ...expo,
  {
    files: ['**/*.{ts,tsx}'],
    languageOptions: { parserOptions: { projectService: true, tsconfigRootDir: __dirname } },
    settings: { 'import/resolver': { typescript: true } },
    plugins: { 'react-native-a11y': a11y, '@typescript-eslint': tseslint.plugin },
    rules: {
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/no-non-null-assertion': 'error',
      '@typescript-eslint/consistent-type-imports': ['error', { fixStyle: 'inline-type-imports' }],
      '@typescript-eslint/no-floating-promises': 'error',
      '@typescript-eslint/no-unused-vars': [
        'error',
        { argsIgnorePattern: '^_', caughtErrors: 'none', ignoreRestSiblings: true },
      ],
      'import/no-restricted-paths': ['error', { zones }],
      'no-restricted-imports': [
        'error',
        {
          paths: [
            {
              name: 'phosphor-react-native',
              message: 'Its index pulls in every icon: take icons from @habitra/icons.',
            },
            { name: 'react-native', importNames: ['Clipboard', 'AsyncStorage'], message: 'Use the bridge.' },
            {
              name: 'react-native',
              importNames: [
                'Pressable',
                'TouchableOpacity',
                'TouchableHighlight',
                'TouchableWithoutFeedback',
                'Button',
              ],
              message:
                "A double tap's second half would press it where the first has brought it: take the kit's Pressable.",
            },
          ],
          patterns: [
            { group: ['@habitra/*/src/*'], message: 'Import a package by its entry.' },
            { group: bridgedPackages, message: 'Outside SDKs and native modules are imported in src/bridges only.' },
          ],
        },
      ],
      'no-restricted-syntax': ['error', ...discouraged],
      'import/no-named-as-default-member': 'off',
      'react/display-name': 'off',
      'react-native-a11y/has-valid-accessibility-descriptors': 'error',
      'react-native-a11y/no-nested-touchables': 'error',
    },
  },
  {
    // Playwright's fixtures hand themselves on through a function called use.
    files: ['e2e/**'],
    rules: { 'react-hooks/rules-of-hooks': 'off', 'no-empty-pattern': 'off' },
  },
  {
    files: ['src/**'],
    rules: {
      'no-restricted-syntax': [
        'error',
        ...discouraged,
        ...handsOverPromise,
        {
          selector: 'ImportDeclaration[source.value=/^@habitra/] > ImportSpecifier[imported.name="Navigator"]',
          message:
            "It takes any text for a route. useNavigation() knows the app's routes; what else it can open stands in src/components/navigation/routes.ts.",
        },
        {
          // What the app's own is made of comes in under another name.
          selector: `ImportDeclaration[source.value=/^@habitra/] > ImportSpecifier[imported.name=${replacedName}][local.name=${replacedName}]`,
          message: 'The app has its own of this name, in src/components or src/hooks.',
        },
      ],
    },
  },
  {
    files: ['src/bridges/**'],
    rules: { 'no-restricted-imports': 'off' },
  },
  {
    files: ['src/bridges/**/*.native.tsx'],
    rules: {
      'no-restricted-syntax': [
        'error',
        {
          selector: 'Program',
          message: "Phones would take the browser's index.ts before it: end its name in .native.ts.",
        },
      ],
    },
  },
  {
    files: ['babel/**', 'local-platform/**', 'scripts/**', 'e2e/**', 'bench/**', '*.config.*'],
    languageOptions: { globals: { __dirname: 'readonly', Buffer: 'readonly', URL: 'readonly' } },
  },
])
