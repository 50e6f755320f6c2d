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

module.exports = (api) => {
  api.cache(true)
  return {
    presets: [['babel-preset-expo', { 'react-compiler': {} }]],
    plugins: ['./packages/icons/babel'],
    env: {
      production: { plugins: ['./babel/directImports'] },
      test: { plugins: [lateRequire] },
    },
  }
}
