/*
 * What one feature alone uses lives in its folder: whoever changes the feature finds it there, and whoever looks for
 * something shared isn't led astray. This names what stands among the shared things for one feature only, and fails.
 */
import { relative } from 'node:path'
import { definition } from '../babel/entries'
import { root } from './build'
import { importsOf, resolveImport } from './imports'
import { sources } from './sources'

/** A feature is one thing, and so is a component with all its parts; of services and hooks each module is. */
const things = [/^src\/screens\/[^/.]+/, /^src\/components\/[^/.]+/, /^src\/(utils|hooks)\/[^.]+/, /^src\/[^/.]+/]

function thingOf(file: string) {
  const path = relative(root, file)
  return things.flatMap((thing) => thing.exec(path)?.[0] ?? [])[0] ?? path
}

const isFeature = (thing: string) => thing.startsWith('src/screens/')
const isShared = (thing: string) => /^src\/(components|hooks|utils)\//.test(thing)

const users = new Map<string, Set<string>>()
for (const file of sources(['src'])) {
  for (const { from, names } of importsOf(file)) {
    const defined = names?.flatMap((name) => definition(file, from, name)?.file ?? [])
    for (const used of defined ?? resolveImport(file, from)) {
      const thing = thingOf(used)
      users.set(thing, (users.get(thing) ?? new Set()).add(thingOf(file)))
    }
  }
}

/** The features and other ends to which a shared thing goes, on whatever way. */
function findUses(thing: string, passed = new Set<string>()): Set<string> {
  if (!isShared(thing)) return new Set([thing])
  if (passed.has(thing)) return new Set()
  passed.add(thing)
  return new Set([...(users.get(thing) ?? [])].flatMap((user) => [...findUses(user, passed)]))
}

const lost = [...users.keys()].filter(isShared).flatMap((thing) => {
  const [home = '', ...others] = findUses(thing)
  return isFeature(home) && !others.length ? `${thing} belongs to ${home}` : []
})

for (const line of lost.sort()) console.log(line)
console.log(`${lost.length} things stand apart from the one feature that uses them`)
process.exitCode = lost.length ? 1 : 0
