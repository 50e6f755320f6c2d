import { addAuthStateEventListener } from '../authentication/signals'
import { getResidentId } from '../profile'
import { within } from '../timeLimit'
import { getLastResident } from './lastResident'
import { isHandedAgain, noteOpened, noteRestart } from './openedBefore'

/** What has brought a resident to the app: a notification that was tapped, a link that was opened. */
interface Errand<Aim> {
  aim: Aim
  openedAt: number
  /** Whoever is signed in or was last; null on a phone that hasn't had a resident yet. */
  owner: Promise<string | null>
  /** When the screens took it up. Until then it waits for them. */
  takenAt?: number
}

interface Kind<Aim> {
  name: string
  /** Tells the screens what to take up: null for nothing, undefined until it is known whether it is the resident's. */
  show: (aim: Aim | null | undefined) => void
  /** Whether it is for whoever signs in next, whenever that is. */
  isForAnybody?: (aim: Aim) => boolean
  /** Milliseconds for which it waits for a sign-in, if not some minutes. */
  getPatience?: (aim: Aim) => number | undefined
  /** For what can be opened only once: phones may hand it over again at a later start. */
  getId?: (aim: Aim) => string | undefined
}

const FEW_MINUTES = 5 * 60_000

/** Milliseconds in which the platform tells somebody who comes back to the app that the session has ended. */
const RETURN = 20_000

/** Milliseconds for which the home waits to hear whose errand it is. */
const PROFILE_LIMIT = 10_000

const kinds: { name: string; isWaiting: () => boolean; forget: () => void }[] = []

/**
 * Keeps the latest errand of a kind. Whoever is signed out for having been away finds it after signing in again, also
 * when the screens had just taken it up. Nobody else does.
 */
export function keepErrand<Aim>(kind: Kind<Aim>) {
  const { name, show, isForAnybody = () => false, getPatience, getId } = kind
  let errand: Errand<Aim> | undefined
  let leftAt = Infinity
  let wasSignedOut = false

  const isWaiting = () => errand !== undefined && !errand.takenAt

  function open(aim: Aim) {
    errand = { aim, openedAt: Date.now(), owner: getLastResident() }
    const id = getId?.(aim)
    if (id) void noteOpened(id)
    show(aim)
  }

  function take() {
    if (errand) errand.takenAt ??= Date.now()
    show(null)
  }

  function forget() {
    if (!errand || isForAnybody(errand.aim)) return
    errand = undefined
    show(null)
  }

  /** Not before the screens have gone, which would take it up. */
  function giveBack() {
    if (!errand?.takenAt || errand.takenAt < leftAt - RETURN || isForAnybody(errand.aim)) return
    errand.takenAt = undefined
    show(errand.aim)
  }

  async function admit() {
    const waiting = errand
    if (!waiting || waiting.takenAt || isForAnybody(waiting.aim)) return
    show(undefined)
    const isInTime = Date.now() < waiting.openedAt + (getPatience?.(waiting.aim) ?? FEW_MINUTES)
    const isAdmitted = isInTime && (await isOwn(waiting))
    if (errand !== waiting) return
    if (isAdmitted) show(waiting.aim)
    else forget()
  }

  addAuthStateEventListener((state) => {
    if (state === 'UNAUTHENTICATING') leftAt = Date.now()
    if (state === 'UNAUTHENTICATED') {
      wasSignedOut = true
      giveBack()
    }
    // A session that goes on from the last run needs no look at who it is.
    if (state === 'AUTHENTICATED' && wasSignedOut) void admit()
  })
  kinds.push({ name, isWaiting, forget })

  return {
    open,
    take,
    /** For what must not be taken up a second time, whoever signs in. */
    forget,
    /** What has started the app, as the phone tells it; nothing if that was opened before. */
    readLaunch: async (read: () => Promise<Aim | null>) => {
      const aim = await read().catch(() => null)
      return aim && !(await isHandedAgain(name, getId?.(aim))) ? aim : null
    },
  }
}

async function isOwn({ owner }: Errand<unknown>) {
  const id = await owner
  if (id === null) return true
  return within(PROFILE_LIMIT, getResidentId()).then(
    (residentId) => String(residentId) === id,
    () => false,
  )
}

/** For a resident who signs out themselves. */
export const forgetErrands = () => kinds.forEach(({ forget }) => forget())

/** The restarted app then passes over what was taken up. */
export const prepareRestart = () => noteRestart(kinds.filter(({ isWaiting }) => isWaiting()).map(({ name }) => name))
