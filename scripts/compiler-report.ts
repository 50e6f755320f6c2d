/*
 * What the React Compiler does without a word. It leaves out components that it doesn't understand: they draw again with
 * every parent. And it takes small functions out of worklets, which then fail on phones, and there alone. This names
 * both, with the reason, and fails, save for components that ask for it with 'use no memo'. Arguments: files or folders,
 * else packages and src.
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

/** Only what the worklets' own plug-in makes of the compiler's work shows which functions a worklet is left without. */
function lostFunctions(file: string) {
  const source = readFileSync(file, 'utf8')
  if (!/reanimated|worklet|gesture-handler/.test(source)) return []
  const caller = { name: 'metro', bundler: 'metro', platform: 'android', supportsReactCompiler: true }
  const code = transformFileSync(file, { root, cwd: root, caller })?.code ?? ''
  const needed = [...code.matchAll(/const\{([\w$,]+)\}=this\.__closure/g)].flatMap(([, names = '']) => names.split(','))
  const isLost = (name: string) =>
    code.includes(`function ${name}(`) && !source.includes(name) && !code.includes(`${name}.__workletHash`)
  const why = 'a worklet holds a function that the compiler moves out of it: call it before the worklet'
  return needed.some(isLost) ? [`${relative(root, file)} ${why}`] : []
}

const folders = process.argv.slice(2)
const files = sources(folders.length ? folders.map((folder) => resolve(folder)) : ['packages', 'src'])
const lines = files.flatMap((file) => [...report(file), ...lostFunctions(file)])

for (const line of lines) console.log(line)
console.log(`${files.length} files, ${lines.length} places where the React Compiler goes wrong`)
process.exitCode = lines.length ? 1 : 0
