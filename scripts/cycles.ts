/*
 * Modules that import one another in a ring start half-made, in an order that nobody chose. This names each ring and
 * fails. Imports of types alone and those that wait for their moment (`import()`) close none.
 */
import { existsSync, readFileSync } from 'node:fs'
import { dirname, join, relative } from 'node:path'
import ts from 'typescript'
import { root } from './build'
import { sources } from './sources'

const files = sources(['packages', 'src', 'local-platform'])
const imports = new Map(files.map((file) => [file, importsOf(file)]))

function importsOf(file: string) {
  const { statements } = ts.createSourceFile(file, readFileSync(file, 'utf8'), ts.ScriptTarget.Latest)
  return statements.flatMap((statement) => {
    if (!ts.isImportDeclaration(statement) && !ts.isExportDeclaration(statement)) return []
    const { moduleSpecifier } = statement
    if (!moduleSpecifier || !ts.isStringLiteral(moduleSpecifier) || hasTypesOnly(statement)) return []
    return resolveImport(file, moduleSpecifier.text)
  })
}

function hasTypesOnly(statement: ts.ImportDeclaration | ts.ExportDeclaration) {
  if (ts.isExportDeclaration(statement)) return statement.isTypeOnly
  const { importClause } = statement
  if (!importClause) return false
  if (importClause.phaseModifier === ts.SyntaxKind.TypeKeyword) return true
  const names = importClause.namedBindings
  return !importClause.name && !!names && ts.isNamedImports(names) && names.elements.every((name) => name.isTypeOnly)
}

/** The phones' file and the browser's, where both exist. */
function resolveImport(from: string, name: string) {
  const [, workspace, entry = 'index'] = /^@habitra\/([^/]+)\/?(.+)?$/.exec(name) ?? []
  if (!workspace && !name.startsWith('.')) return []
  const base = workspace ? join(root, 'packages', workspace, 'src', entry) : join(dirname(from), name)
  const endings = ['', '.native', '.ios', '.android'].flatMap((system) => [`${system}.ts`, `${system}.tsx`])
  return [base, join(base, 'index')].flatMap((path) => endings.map((ending) => path + ending).filter(existsSync))
}

/** Walks on from a module and reports the way back to one that is still being walked. */
function findRings() {
  const rings: string[][] = []
  const done = new Set<string>()
  const way: string[] = []
  const walk = (file: string) => {
    const start = way.indexOf(file)
    if (start >= 0) rings.push([...way.slice(start), file])
    if (start >= 0 || done.has(file)) return
    way.push(file)
    for (const next of imports.get(file) ?? []) walk(next)
    way.pop()
    done.add(file)
  }
  files.forEach(walk)
  return rings
}

const rings = findRings()
for (const ring of rings) console.log(ring.map((file) => relative(root, file)).join('\n  → '))
console.log(`${files.length} modules, ${rings.length} import rings`)
process.exitCode = rings.length ? 1 : 0
