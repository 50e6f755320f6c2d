import { readdirSync, statSync } from 'node:fs'
import { join, resolve } from 'node:path'
import { root } from './build'

/** The app's own modules below these folders, without tests. */
export function sources(folders: string[]) {
  const files = folders.flatMap((folder) => allFiles(resolve(root, folder)))
  return files.filter((file) => /\.tsx?$/.test(file) && !/\.(test|d)\.tsx?$/.test(file))
}

function allFiles(path: string): string[] {
  if (!statSync(path).isDirectory()) return [path]
  const entries = readdirSync(path).filter((name) => name !== 'node_modules')
  return entries.flatMap((name) => allFiles(join(path, name)))
}
