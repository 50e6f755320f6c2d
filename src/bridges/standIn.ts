import type { Permission, PermissionStatus } from 'react-native-permissions'
import type { PhoneContact } from './addressBook/types'

/**
 * Stands in for the phone in a browser. It records what the app asks of the phone, and a test or a developer at the
 * console plays the phone: `phone.raise('push.notification', { unit_id: '7' })`. Answers that the app needs while it
 * loads are set before: `window.phone = { answers: { … } }`.
 */
export interface Phone {
  /** The latest calls, oldest first. Secrets that the app hands over are not among the details. */
  asked: { call: string; details?: unknown }[]
  answers: Partial<Answers>
  raise: (event: string, payload?: unknown) => void
}

interface Answers {
  /** Lets the saved sign-in be tried out in a browser. */
  biometryType: string
  biometricPrompt: 'accepted' | 'cancelled'
  remoteConfig: Record<string, string | number | boolean>
  installationId: string
  launchNotification: Record<string, string>
  /** By name. What isn't named is granted, unless a browser lacks what it is for. */
  permissions: Partial<Record<Permission, PermissionStatus>>
  /** The phone's address book; without it there is none. */
  contacts: PhoneContact[]
  /** Whether it is on. A change is also told: `phone.raise('bluetooth', { enabled: true })`. */
  bluetooth: boolean
  /** What a Salto lock does with a key: "opens", or the words of its refusal. Without it no lock is near. */
  saltoLock: string
}

declare global {
  interface Window {
    phone?: Partial<Phone>
  }
}

const KEPT_CALLS = 500
const asked: Phone['asked'] = []
const answers: Phone['answers'] = window.phone?.answers ?? {}
const listeners = new Map<string, Set<(payload: unknown) => void>>()

export function record(call: string, details?: unknown) {
  asked.push({ call, details })
  if (asked.length > KEPT_CALLS) asked.shift()
}

export function answer<Name extends keyof Answers>(name: Name): Answers[Name] | undefined {
  return answers[name]
}

export function listen<Payload>(event: string, listener: (payload: Payload) => void) {
  const heard = (payload: unknown) => listener(payload as Payload)
  const all = listeners.get(event) ?? new Set()
  listeners.set(event, all.add(heard))
  return () => void all.delete(heard)
}

window.phone = {
  asked,
  answers,
  raise: (event, payload) => listeners.get(event)?.forEach((listener) => listener(payload)),
}
