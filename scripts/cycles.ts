/*
 * Modules that import one another in a ring start half-made, in an order that nobody chose. This names each ring and
 * fails. Imports of types alone and those that wait for their moment (`import()`) close none.
 */
import { relative } from 'node:path'
import { root } from './build'
import { importsOf, resolveImport } from './imports'
import { sources } from './sources'

const files = sources(['packages', 'src', 'local-platform'])
const imports = new Map(files.map((file) => [file, importedAtOnce(file)]))

/** Types are gone before the app runs, and what is loaded late finds everything ready. */
function importedAtOnce(file: string) {
  const imports = importsOf(file).filter(({ isType, isLate }) => !isType && !isLate)
  return imports.flatMap(({ from }) => resolveImport(file, from))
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
