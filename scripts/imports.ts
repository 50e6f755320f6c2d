import { existsSync, readFileSync } from 'node:fs'
import { dirname, join } from 'node:path'
import ts from 'typescript'
import { root } from './build'

export interface Import {
  /** As it is written: a path, or a package. */
  from: string
  /** Absent where all of the module is taken. */
  names?: string[]
  /** It is gone before the app runs. */
  isType: boolean
  /** The module is loaded when the code gets there: `import()`. */
  isLate: boolean
}

/** What a module imports and passes on. */
export function importsOf(file: string): Import[] {
  const text = readFileSync(file, 'utf8')
  const late = [...text.matchAll(/\bimport\('([^']+)'\)/g)].map(([, from = '']) => ({
    from,
    isType: false,
    isLate: true,
  }))
  const { statements } = ts.createSourceFile(file, text, ts.ScriptTarget.Latest)
  const early = statements.flatMap((statement) => {
    if (!ts.isImportDeclaration(statement) && !ts.isExportDeclaration(statement)) return []
    const { moduleSpecifier } = statement
    if (!moduleSpecifier || !ts.isStringLiteral(moduleSpecifier)) return []
    return { from: moduleSpecifier.text, names: namesIn(statement), isType: hasTypesOnly(statement), isLate: false }
  })
  return [...early, ...late]
}

function namesIn(statement: ts.ImportDeclaration | ts.ExportDeclaration) {
  const named = ts.isExportDeclaration(statement) ? statement.exportClause : statement.importClause?.namedBindings
  if (!named || ts.isNamespaceImport(named) || ts.isNamespaceExport(named)) return undefined
  return named.elements.map(({ name, propertyName }) => (propertyName ?? name).text)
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
export function resolveImport(from: string, name: string) {
  const [, workspace, entry = 'index'] = /^@habitra\/([^/]+)\/?(.+)?$/.exec(name) ?? []
  if (!workspace && !name.startsWith('.')) return []
  const base = workspace ? join(root, 'packages', workspace, 'src', entry) : join(dirname(from), name)
  const endings = ['', '.native', '.ios', '.android'].flatMap((system) => [`${system}.ts`, `${system}.tsx`])
  return [base, join(base, 'index')].flatMap((path) => endings.map((ending) => path + ending).filter(existsSync))
}
