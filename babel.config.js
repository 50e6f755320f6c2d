/** Jest runs CommonJS, where a module that loads lazily is a late `require`. */
const lateRequire = ({ template }) => ({
  visitor: {
    CallExpression(path) {
      if (!path.get('callee').isImport()) return
      const module = path.node.arguments[0]
      path.replaceWith(template.expression.ast`Promise.resolve().then(() => require(${module}))`)
    },
  },
})

/** Phones run animations apart from the app and take their code along as text, too. A browser has no use for that. */
const animationsForBrowsers = ['react-native-worklets/plugin', { omitNativeOnlyData: true }]

module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web')
  return {
    presets: [['babel-preset-expo', { 'react-compiler': {}, worklets: !isWeb, reanimated: !isWeb }]],
    plugins: ['./packages/icons/babel', ...(isWeb ? [animationsForBrowsers] : [])],
    env: {
      production: { plugins: ['./babel/directImports'] },
      test: { plugins: [lateRequire] },
    },
  }
}
