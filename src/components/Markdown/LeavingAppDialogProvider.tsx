import { createContext, useState, type ReactNode } from 'react'
import { createUseProvidedContextHook } from '../DialogQueue'
import { LeavingAppDialog } from '../Dialogs'

interface LeavingAppDialogValue {
  /** Opens the address once the resident agrees to leave the app. */
  navigate: (url: string) => void
}

const LeavingAppDialogContext = createContext<LeavingAppDialogValue | undefined>(undefined)

/** Asks before any link below it opens. */
export function LeavingAppDialogProvider({ children }: { children: ReactNode }) {
  const [link, navigate] = useState('')
  return (
    <LeavingAppDialogContext value={{ navigate }}>
      {children}
      <LeavingAppDialog
        shouldShow={link !== ''}
        linkTo={link}
        setShouldShow={(shouldShow) => {
          if (!shouldShow) navigate('')
        }}
      />
    </LeavingAppDialogContext>
  )
}

export const useLeavingAppDialogContext = createUseProvidedContextHook(LeavingAppDialogContext, 'LeavingAppDialog')
