const { existsSync } = require('node:fs')
const { dirname, relative, resolve } = require('node:path')
const { definition, isEntry, sourceFile } = require('./entries')

const dateFunctions = resolve(__dirname, '../node_modules/date-fns')

/**
 * Metro bundles whole modules, and an entry (`index.ts`) leads to everything behind it: a screen that takes one button
 * from the kit would carry the kit. In builds, each name is therefore imported from the module that defines it.
 */
module.exports = ({ types: t }) => ({
  visitor: {
    // Once over the whole file, ahead of the other plugins: what is put in here is not looked at again.
    Program(program, { filename }) {
      if (!filename || filename.includes('node_modules')) return
      program.node.body = program.node.body.flatMap((statement) => direct(t, filename, statement))
      program.scope.crawl()
    },
  },
})

function direct(t, filename, statement) {
  if (!t.isImportDeclaration(statement) || statement.importKind === 'type') return [statement]
  const { source, specifiers } = statement
  const find = source.value === 'date-fns' ? dateFunction : ownName(filename, source.value)
  if (!find || !specifiers.length || !specifiers.every((specifier) => t.isImportSpecifier(specifier)))
    return [statement]
  return specifiers
    .filter((specifier) => specifier.importKind !== 'type')
    .map((specifier) => {
      const { name, request } = find(specifier.imported.name) ?? {
        name: specifier.imported.name,
        request: source.value,
      }
      const { local } = specifier
      const imported = name === '*' ? t.importNamespaceSpecifier(local) : t.importSpecifier(local, t.identifier(name))
      // Metro tells imports from `require` by their place, and bundles a module twice that comes by both.
      return { ...t.importDeclaration([imported], t.stringLiteral(request)), loc: statement.loc }
    })
}

const dateFunction = (name) =>
  existsSync(resolve(dateFunctions, `${name}.js`)) ? { request: `date-fns/${name}`, name } : undefined

function ownName(filename, request) {
  const file = sourceFile(filename, request)
  if (!file || !isEntry(file)) return undefined
  return (name) => {
    const found = definition(filename, request, name)
    if (!found?.file) return found
    const path = relative(dirname(filename), found.file).replace(/(\/index)?\.tsx?$/, '')
    return { name: found.name, request: path.startsWith('.') ? path : `./${path}` }
  }
}
