import { useState } from 'react'

export type OperatingSystem = 'macOS' | 'iOS' | 'Windows' | 'Android' | 'Linux'

/** In the order in which they are looked for: iPhones may name Mac OS X, Android names Linux. */
const names: [pattern: RegExp, system: OperatingSystem][] = [
  [/mac/i, 'macOS'],
  [/iphone|ipad|ipod|ios/i, 'iOS'],
  [/windows/i, 'Windows'],
  [/android/i, 'Android'],
  [/linux/i, 'Linux'],
]

/** The system that the browser runs on, for its keyboard's shortcuts; nothing in the phone app. */
export function getOS(): OperatingSystem | undefined {
  const agent = globalThis.navigator?.userAgent ?? ''
  return names.find(([pattern]) => pattern.test(agent))?.[1]
}

export function useOS(): OperatingSystem | undefined {
  const [system] = useState(getOS)
  return system
}
