/**
 * Keeps the icons that nobody shows out of the bundles. Metro bundles whole modules, so importing one icon by the
 * package's entry would carry the set: the import goes to the icon's own module instead. And each drawing comes in six
 * weights, of which the set uses three.
 */
const weights = ['regular', 'bold', 'fill']

module.exports = ({ types: t }) => ({
  visitor: {
    ImportDeclaration(path) {
      const { source, specifiers, importKind } = path.node
      if (source.value !== '@habitra/icons' || importKind === 'type') return
      path.replaceWithMultiple(
        specifiers
          .filter((specifier) => specifier.importKind !== 'type')
          .map((specifier) => {
            if (!t.isImportSpecifier(specifier)) throw path.buildCodeFrameError('Import icons one by one, by name.')
            return t.importDeclaration([specifier], t.stringLiteral(`@habitra/icons/src/${specifier.imported.name}`))
          }),
      )
    },
    NewExpression(path, { filename = '' }) {
      if (!/phosphor-react-native.src.defs/.test(filename)) return
      const [map] = path.node.arguments
      map.elements = map.elements.filter(({ elements: [weight] }) => weights.includes(weight.value))
    },
  },
})
