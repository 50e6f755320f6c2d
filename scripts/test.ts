/*
 * Everything that must hold. The steps run side by side; each one's output is shown only when it fails.
 * `npm test -- lint unit` runs just those steps.
 */
import { spawn } from 'node:child_process'
import { mkdtempSync, readFileSync, rmSync } from 'node:fs'
import { availableParallelism, tmpdir } from 'node:os'
import { join } from 'node:path'
import { buildPhones, buildWeb, root } from './build'
import { chromium } from './chromium'

const scratch = mkdtempSync(join(tmpdir(), 'habitra-test-'))
const half = Math.max(1, Math.floor(availableParallelism() / 2))
const counts = { passed: 0, failed: 0 }

function run(command: string, args: string[], env: Record<string, string | undefined> = {}) {
  const child = spawn(command, args, { cwd: root, env: { ...process.env, ...env }, stdio: ['ignore', 'pipe', 'pipe'] })
  const output: Buffer[] = []
  child.stdout.on('data', (text: Buffer) => output.push(text))
  child.stderr.on('data', (text: Buffer) => output.push(text))
  return new Promise<void>((passed, failed) =>
    child.on('close', (code) => (code === 0 ? passed() : failed(new Error(Buffer.concat(output).toString())))),
  )
}

async function unit() {
  const report = join(scratch, 'unit.json')
  try {
    await run('npx', ['jest', '--ci', `--maxWorkers=${half}`, '--json', `--outputFile=${report}`])
  } finally {
    const { numPassedTests, numFailedTests } = JSON.parse(readFileSync(report, 'utf8'))
    count(numPassedTests, numFailedTests)
  }
}

async function flows() {
  const report = join(scratch, 'flows.json')
  try {
    await run('npx', ['playwright', 'test', '--config', 'e2e', `--workers=${half}`, '--reporter=line,json'], {
      CHROMIUM_PATH: chromium(),
      PLAYWRIGHT_JSON_OUTPUT_NAME: report,
    })
  } finally {
    const { stats } = JSON.parse(readFileSync(report, 'utf8'))
    count(stats.expected + stats.flaky, stats.unexpected)
  }
}

function count(passed: number, failed: number) {
  counts.passed += passed
  counts.failed += failed
}

/** Each step, with the one it waits for. */
const steps = {
  web: { run: buildWeb },
  types: { run: () => run('npm', ['run', 'types']) },
  lint: { run: () => run('npm', ['run', 'lint']) },
  unit: { run: unit },
  flows: { run: flows, after: 'web' },
  phones: { run: () => buildPhones(['android', 'ios'], join(scratch, 'phones')), after: 'web' },
} satisfies Record<string, { run: () => Promise<void>; after?: string }>

type Step = keyof typeof steps

async function test(chosen: Step[]) {
  const failures: { step: Step; error: unknown }[] = []
  const running = new Map<Step, Promise<boolean>>()

  const start = (step: Step): Promise<boolean> => {
    const before = 'after' in steps[step] ? (steps[step] as { after: Step }).after : undefined
    const already = running.get(step)
    if (already) return already
    const result = (async () => {
      if (before && !(await start(before))) return false
      const began = Date.now()
      try {
        await steps[step].run()
        console.log(`ok      ${step} (${Math.round((Date.now() - began) / 1000)} s)`)
        return true
      } catch (error) {
        console.log(`FAILED  ${step}`)
        failures.push({ step, error })
        return false
      }
    })()
    running.set(step, result)
    return result
  }

  await Promise.all(chosen.map(start))
  rmSync(scratch, { recursive: true, force: true })
  for (const { step, error } of failures) {
    console.log(`\n──── ${step} ────\n${error instanceof Error ? error.message : String(error)}`)
  }
  console.log(failures.length ? `\nFailed: ${failures.map(({ step }) => step).join(', ')}` : '\nEverything holds.')
  if (counts.passed + counts.failed) console.log(`tests: ${counts.passed} passed, ${counts.failed} failed`)
  process.exitCode = failures.length ? 1 : 0
}

const isStep = (name: string): name is Step => name in steps
const named = process.argv.slice(2)
const unknown = named.filter((name) => !isStep(name))
if (unknown.length) {
  console.log(`No such step: ${unknown.join(', ')}. There are ${Object.keys(steps).join(', ')}.`)
  process.exitCode = 1
} else {
  void test(named.length ? named.filter(isStep) : (Object.keys(steps) as Step[]))
}
