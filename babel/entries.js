const { parse } = require('@babel/parser')
const { createHash } = require('node:crypto')
const { existsSync, readdirSync, readFileSync, statSync } = require('node:fs')
const { basename, dirname, join, resolve } = require('node:path')

const root = resolve(__dirname, '..')
const isEntry = (file) => /^index\.tsx?$/.test(basename(file))

/** The source file behind an import of our own, or nothing. A folder or a package stands for its entry. */
function sourceFile(from, request) {
  const own = /^@habitra\/([\w-]+)$/.exec(request)
  if (own) return join(root, 'packages', own[1], 'src', 'index.ts')
  if (!request.startsWith('.')) return undefined
  const path = resolve(dirname(from), request)
  const candidates = ['.ts', '.tsx', '/index.ts', '/index.tsx'].map((end) => path + end)
  return candidates.find((file) => existsSync(file) && statSync(file).isFile())
}

const parsed = new Map()

/** What an entry passes on, or nothing for a module that does more than that. */
function entryOf(file) {
  if (!parsed.has(file)) parsed.set(file, isEntry(file) ? readEntry(file) : undefined)
  return parsed.get(file)
}

function readEntry(file) {
  const { program } = parse(readFileSync(file, 'utf8'), { sourceType: 'module', plugins: ['typescript', 'jsx'] })
  const named = new Map()
  const all = []
  for (const statement of program.body) {
    if (statement.type === 'ExportAllDeclaration') all.push(statement.source.value)
    else if (statement.type === 'ExportNamedDeclaration' && statement.source) {
      for (const { type, local, exported } of statement.specifiers) {
        const name = type === 'ExportSpecifier' ? local.name : '*' // export * as common from './common'
        named.set(exported.name, { request: statement.source.value, name })
      }
    } else if (statement.exportKind !== 'type') return undefined
  }
  return { named, all }
}

/** The module that defines what `request` calls `name`: `{ file, name }` for one of ours, `{ request, name }` else. */
function definition(from, request, name) {
  const file = sourceFile(from, request)
  if (!file) return request.startsWith('.') ? undefined : { request, name }
  if (name === '*') return { file, name }
  const entry = entryOf(file)
  if (!entry) return defines(file, name) ? { file, name } : undefined
  const passedOn = entry.named.get(name)
  if (passedOn) return definition(file, passedOn.request, passedOn.name)
  for (const source of entry.all) {
    if (!sourceFile(file, source)) continue
    const found = definition(file, source, name)
    if (found) return found
  }
  return undefined
}

const exportsOf = new Map()

function defines(file, name) {
  if (!exportsOf.has(file)) exportsOf.set(file, readExports(file))
  return exportsOf.get(file).has(name)
}

function readExports(file) {
  const { program } = parse(readFileSync(file, 'utf8'), { sourceType: 'module', plugins: ['typescript', 'jsx'] })
  const names = new Set()
  for (const { type, declaration, specifiers = [] } of program.body) {
    if (type === 'ExportDefaultDeclaration') names.add('default')
    if (type !== 'ExportNamedDeclaration') continue
    for (const { exported } of specifiers) names.add(exported.name)
    if (declaration?.id) names.add(declaration.id.name)
    for (const { id } of declaration?.declarations ?? []) {
      if (id.type === 'Identifier') names.add(id.name)
      else for (const { value } of id.properties ?? []) names.add((value?.left ?? value)?.name)
    }
  }
  return names
}

/** Changes with every entry and with this folder: code that was transformed before may import from where a name was. */
function entriesFingerprint() {
  const hash = createHash('sha256')
  for (const name of readdirSync(__dirname)) hash.update(readFileSync(join(__dirname, name)))
  const visit = (folder) => {
    for (const entry of readdirSync(folder, { withFileTypes: true })) {
      const path = join(folder, entry.name)
      if (entry.isDirectory() && entry.name !== 'node_modules') visit(path)
      else if (isEntry(path)) hash.update(path.slice(root.length)).update(readFileSync(path))
    }
  }
  visit(join(root, 'packages'))
  visit(join(root, 'src'))
  return hash.digest('hex')
}

module.exports = { definition, entriesFingerprint, sourceFile, isEntry }
