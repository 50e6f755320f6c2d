/*
 * The React Compiler leaves out components that it doesn't understand, without a word: they draw again with every
 * parent. This names them, with the reason, and fails, save for those that ask for it with 'use no memo'. Arguments:
 * files or folders, else packages and src.
 */
import { transformFileSync } from '@babel/core'
import { readFileSync } from 'node:fs'
import { relative, resolve } from 'node:path'
import { root } from './build'
import { sources } from './sources'

interface CompilerEvent {
  kind: string
  fnLoc?: { start: { line: number } } | null
  reason?: string
  detail?: { reason?: string; description?: string; options?: { reason?: string } }
}

const skipped = new Set(['CompileError', 'CompileSkip', 'PipelineError'])

function report(file: string) {
  const events: CompilerEvent[] = []
  transformFileSync(file, {
    root,
    babelrc: false,
    configFile: false,
    code: false,
    parserOpts: { plugins: ['typescript', 'jsx'] },
    plugins: [
      [
        require.resolve('babel-plugin-react-compiler'),
        {
          panicThreshold: 'none',
          logger: { logEvent: (_file: string | null, event: CompilerEvent) => events.push(event) },
        },
      ],
    ],
  })
  const source = readFileSync(file, 'utf8').split('\n')
  const isMeant = ({ fnLoc }: CompilerEvent) => fnLoc && source[fnLoc.start.line]?.includes("'use no memo'")
  const lines = events
    .filter((event) => skipped.has(event.kind) && !isMeant(event))
    .map(({ fnLoc, reason, detail }) => {
      const why = reason ?? detail?.reason ?? detail?.options?.reason ?? detail?.description ?? 'no reason given'
      return `${relative(root, file)}:${fnLoc?.start.line ?? 1} ${why}`
    })
  return [...new Set(lines)]
}

const folders = process.argv.slice(2)
const files = sources(folders.length ? folders.map((folder) => resolve(folder)) : ['packages', 'src'])
const lines = files.flatMap(report)

for (const line of lines) console.log(line)
console.log(`${files.length} files, ${lines.length} components or hooks that the React Compiler skips`)
process.exitCode = lines.length ? 1 : 0
