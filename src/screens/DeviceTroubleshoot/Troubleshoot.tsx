import { createContext, useContext, useState, type PropsWithChildren } from 'react'
import { statusOf } from '../../utils/http'
import type { UnfinishedTicket } from './Support/types'

/** What became of a request to the hub. */
export interface TroubleshootStepResult {
  status: 'success' | 'failed'
  /** The HTTP status of a refusal. */
  errorCode?: number
}

export const toFailedStep = (error?: unknown): TroubleshootStepResult => ({
  status: 'failed',
  errorCode: statusOf(error),
})

/** What was tried since the support area was opened. Nothing of it is stored on the phone. */
interface Attempts {
  /** Whether the device worked after its hub was rebooted. */
  manualTest?: boolean
  /** Whether the hub was online after the resident had rebooted it by hand. */
  manualReboot?: boolean
  remoteReboot?: TroubleshootStepResult
  boxSync?: TroubleshootStepResult
}

interface Troubleshooting extends Attempts {
  setManualTest: (works: boolean) => void
  setManualReboot: (isOnline: boolean | undefined) => void
  setRemoteReboot: (result: TroubleshootStepResult) => void
  setBoxSync: (result: TroubleshootStepResult) => void
  /** Leaves `boxSync`, which is offered once only. */
  reset: () => void
  /** A ticket that still lacks its note, so that the next try doesn't make a second one. */
  unfinishedTicket?: UnfinishedTicket
  setUnfinishedTicket: (ticket: UnfinishedTicket | undefined) => void
}

const withoutProvider = (name: string) => () =>
  console.warn(`Calling ${name} function, but TroubleshootContext context was not provided`)

export const TroubleshootContext = createContext<Troubleshooting>({
  setManualTest: withoutProvider('setManualTest'),
  setManualReboot: withoutProvider('setManualReboot'),
  setRemoteReboot: withoutProvider('setRemoteReboot'),
  setBoxSync: withoutProvider('setBoxSync'),
  reset: withoutProvider('reset'),
  setUnfinishedTicket: withoutProvider('setUnfinishedTicket'),
})

export const useTroubleshooting = () => useContext(TroubleshootContext)

export function TroubleshootContextProvider({ children }: PropsWithChildren) {
  const [attempts, setAttempts] = useState<Attempts>({})
  const [unfinishedTicket, setUnfinishedTicket] = useState<UnfinishedTicket>()
  const note = (attempt: Attempts) => setAttempts((earlier) => ({ ...earlier, ...attempt }))
  const value: Troubleshooting = {
    ...attempts,
    setManualTest: (manualTest) => note({ manualTest }),
    setManualReboot: (manualReboot) => note({ manualReboot }),
    setRemoteReboot: (remoteReboot) => note({ remoteReboot }),
    setBoxSync: (boxSync) => note({ boxSync }),
    reset: () => setAttempts(({ boxSync }) => ({ boxSync })),
    unfinishedTicket,
    setUnfinishedTicket,
  }
  return <TroubleshootContext value={value}>{children}</TroubleshootContext>
}
