/*
 * Everything that must hold. The steps run side by side, the browser flows after them; each one's output is shown only
 * when it fails.
 * `npm test -- lint unit` runs just those steps.
 */
import { existsSync, mkdtempSync, readFileSync, rmSync } from 'node:fs'
import { availableParallelism, tmpdir } from 'node:os'
import { join, relative } from 'node:path'
import { buildPhones, buildWeb, root } from './build'
import { chromium } from './chromium'
import { run } from './command'
import { checkNativeProjects } from './native'
import { buildSketches } from './sketches'

const scratch = mkdtempSync(join(tmpdir(), 'habitra-test-'))
const half = Math.max(1, Math.floor(availableParallelism() / 2))
const counts = { passed: 0, failed: 0 }
const unsteady: string[] = []

/** What fails gets a second try, as the flows do, apart from the crowd. */
async function unit() {
  const test = async (name: string, files: string[] = []): Promise<UnitReport> => {
    const report = join(scratch, name)
    // Where all tests run in one process, Jest would wait for any timer that one of them has left behind.
    const options = ['--ci', '--forceExit', `--maxWorkers=${half}`, '--json', `--outputFile=${report}`]
    const error = await run('npx', ['jest', ...options, ...files]).then(
      () => undefined,
      (reason: unknown) => reason,
    )
    return { ...readReport(report), error }
  }
  const first = await test('unit.json')
  const failed = (first.testResults ?? []).filter(({ status }) => status === 'failed')
  const last = failed.length
    ? await test(
        'unit-again.json',
        failed.map(({ name }) => name),
      )
    : first
  const { numFailedTests = 0, error } = last
  count((first.numTotalTests ?? 0) - numFailedTests, numFailedTests)
  if (error) throw error
  unsteady.push(...failed.flatMap(unsteadyTests))
}

interface UnitReport {
  numTotalTests?: number
  numFailedTests?: number
  testResults?: UnitFile[]
  error?: unknown
}

interface UnitFile {
  name: string
  status: string
  assertionResults: { fullName: string; status: string; failureMessages: string[] }[]
}

const unsteadyTests = ({ name, assertionResults }: UnitFile) =>
  assertionResults
    .filter(({ status }) => status === 'failed')
    .map(({ fullName, failureMessages }) => `${relative(root, name)} ${fullName}\n${failureMessages.join('\n')}`)

async function flows() {
  const report = join(scratch, 'flows.json')
  try {
    const env = { CHROMIUM_PATH: chromium(), PLAYWRIGHT_JSON_OUTPUT_NAME: report }
    const options = ['--config', 'e2e', `--workers=${half}`, '--reporter=line,json']
    await run('npx', ['playwright', 'test', ...options], { env, minutes: 45 })
  } finally {
    const { stats, suites = [] } = readReport(report)
    const { expected = 0, flaky = 0, unexpected = 0 } = stats ?? {}
    count(expected + flaky, unexpected)
    unsteady.push(...suites.flatMap(unsteadyFlows))
  }
}

interface Suite {
  suites?: Suite[]
  specs: { file: string; line: number; title: string; tests: { status: string }[] }[]
}

/** The flows that passed at their second try only. */
const unsteadyFlows = ({ suites = [], specs }: Suite): string[] => [
  ...specs
    .filter(({ tests }) => tests.some(({ status }) => status === 'flaky'))
    .map(({ file, line, title }) => `${file}:${line} ${title}`),
  ...suites.flatMap(unsteadyFlows),
]

/** Empty for a run that broke off before its first test: what it said is shown all the same. */
const readReport = (file: string) => JSON.parse(existsSync(file) ? readFileSync(file, 'utf8') : '{}')

function count(passed: number, failed: number) {
  counts.passed += passed
  counts.failed += failed
}

type Step = 'web' | 'sketches' | 'types' | 'lint' | 'unit' | 'flows' | 'phones' | 'native'

/** Each step, with those it waits for. */
const steps: Record<Step, { run: () => Promise<void>; after?: Step[] }> = {
  web: { run: buildWeb },
  sketches: { run: buildSketches, after: ['web'] },
  types: { run: () => run('npm', ['run', 'types']) },
  lint: { run: () => run('npm', ['run', 'lint']) },
  unit: { run: unit },
  flows: { run: flows, after: ['web', 'sketches'] },
  phones: { run: () => buildPhones(['android', 'ios'], join(scratch, 'phones')), after: ['web'] },
  native: { run: () => checkNativeProjects(join(scratch, 'native')) },
}

async function test(chosen: Step[]) {
  const failures: { step: Step; error: unknown }[] = []
  const running = new Map<Step, Promise<boolean>>()

  const start = (step: Step): Promise<boolean> => {
    const { after = [] } = steps[step]
    const already = running.get(step)
    if (already) return already
    const result = (async () => {
      if ((await Promise.all(after.map(start))).includes(false)) return false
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

  await Promise.all(chosen.filter((step) => step !== 'flows').map(start))
  // A browser that shares its processors with the other steps is many times slower than any resident's.
  if (chosen.includes('flows')) await start('flows')
  rmSync(scratch, { recursive: true, force: true })
  for (const { step, error } of failures) {
    console.log(`\n──── ${step} ────\n${error instanceof Error ? error.message : String(error)}`)
  }
  if (unsteady.length) {
    console.log('\nUnsteady: these tests failed once. Mend the cause; of a flow, test-results has the trace.')
    for (const test of unsteady) console.log(`  ${test}`)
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
