import { execFileSync } from 'node:child_process'
import { existsSync } from 'node:fs'
import { delimiter, dirname, join } from 'node:path'

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome']

/** The browser that flows and pictures run in: the installed one, else Debian's package, else a word on what to do. */
export function chromium() {
  const named = process.env.CHROMIUM_PATH
  const found = named ? [named].find(existsSync) : (findOnPath() ?? (installWithApt() ? findOnPath() : undefined))
  if (found) return found
  throw new Error('No Chromium found: install one, or name its executable in CHROMIUM_PATH.')
}

/**
 * The same browser built without windows, if it stands beside the whole one: on Debian it is a package of its own. A
 * flow takes a fifth less processor time in it.
 */
export function windowlessChromium() {
  const whole = chromium()
  const windowless = join(dirname(whole), 'chromium-headless-shell')
  return existsSync(windowless) ? windowless : whole
}

function findOnPath() {
  const folders = (process.env.PATH ?? '').split(delimiter)
  return folders.flatMap((folder: string) => names.map((name) => join(folder, name))).find(existsSync)
}

function installWithApt() {
  if (process.platform !== 'linux' || process.getuid?.() !== 0 || !existsSync('/usr/bin/apt-get')) return false
  console.log('Installing Chromium with apt…')
  const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' }
  execFileSync('apt-get', ['update', '-qq'], { stdio: 'ignore', env })
  const install = (name: string) => execFileSync('apt-get', ['install', '-y', '-qq', name], { stdio: 'ignore', env })
  install('chromium')
  try {
    install('chromium-headless-shell')
  } catch {
    // Not every Debian has it, and the whole browser does as well.
  }
  return true
}
