import { spawn, type ChildProcess } from 'node:child_process'

interface Surroundings {
  cwd?: string
  env?: Record<string, string>
  /** After these the command hangs for certain: several times what it takes on a busy machine. */
  minutes?: number
}

/** Runs a command in silence; what it printed comes with the error when it fails, or has to be ended. */
export function run(command: string, args: string[], { cwd, env, minutes = 30 }: Surroundings = {}) {
  const child = spawn(command, args, {
    cwd,
    env: { ...process.env, ...env },
    stdio: ['ignore', 'pipe', 'pipe'],
    // A group of its own: what the command has started can be ended along with it.
    detached: true,
  })
  const output: Buffer[] = []
  child.stdout.on('data', (text: Buffer) => output.push(text))
  child.stderr.on('data', (text: Buffer) => output.push(text))
  follow(child)
  return new Promise<void>((resolve, reject) => {
    const fail = (how: string) =>
      reject(new Error(`"${[command, ...args].join(' ')}" ${how}.\n${Buffer.concat(output)}`))
    const limit = setTimeout(() => {
      fail(`was still running after ${minutes} minutes`)
      end(child, 'SIGKILL')
    }, minutes * 60_000)
    child.on('close', (code) => {
      clearTimeout(limit)
      if (code === 0) resolve()
      else fail('failed')
    })
  })
}

const running = new Set<ChildProcess>()
const endAll = () => running.forEach((child) => end(child, 'SIGTERM'))
const leave = () => process.exit(1)
const signals = ['SIGINT', 'SIGTERM', 'SIGHUP'] as const

/** Ctrl+C reaches only this process's own group: while commands run, they are ended from here. */
function follow(child: ChildProcess) {
  if (!running.size) {
    process.on('exit', endAll)
    for (const signal of signals) process.on(signal, leave)
  }
  running.add(child)
  child.on('close', () => {
    running.delete(child)
    if (running.size) return
    process.off('exit', endAll)
    for (const signal of signals) process.off(signal, leave)
  })
}

function end({ pid }: ChildProcess, signal: NodeJS.Signals) {
  try {
    if (pid) process.kill(-pid, signal)
  } catch {
    // It has ended by itself.
  }
}

/** The toolkit's own commands, which ask nothing and stay off the network. */
export const expo = (args: string[], cwd: string, env: Record<string, string> = {}) =>
  run('npx', ['expo', ...args], { cwd, env: { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...env } })
