import { spawn } from 'node:child_process'

interface Surroundings {
  cwd?: string
  env?: Record<string, string>
}

/** Runs a command in silence; what it printed comes with the error when it fails. */
export function run(command: string, args: string[], { cwd, env }: Surroundings = {}) {
  const child = spawn(command, args, { cwd, env: { ...process.env, ...env }, stdio: ['ignore', 'pipe', 'pipe'] })
  const output: Buffer[] = []
  child.stdout.on('data', (text: Buffer) => output.push(text))
  child.stderr.on('data', (text: Buffer) => output.push(text))
  return new Promise<void>((resolve, reject) =>
    child.on('close', (code) => {
      if (code === 0) resolve()
      else reject(new Error(`"${[command, ...args].join(' ')}" failed.\n${Buffer.concat(output)}`))
    }),
  )
}

/** The toolkit's own commands, which ask nothing and stay off the network. */
export const expo = (args: string[], cwd: string, env: Record<string, string> = {}) =>
  run('npx', ['expo', ...args], { cwd, env: { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...env } })
