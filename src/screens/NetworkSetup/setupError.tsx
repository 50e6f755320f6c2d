import { createContext, useContext, type PropsWithChildren } from 'react'
import { useRetryErrorBanner } from '../../utils/banners'

type SetupError = ReturnType<typeof useRetryErrorBanner>

const SetupErrorContext = createContext<SetupError>({
  showError: () => () => undefined,
  withdrawError: () => undefined,
})

/** A try can fail on one screen and be made again on another: its error goes with the next try all the same. */
export const SetupErrorProvider = ({ children }: PropsWithChildren) => (
  <SetupErrorContext value={useRetryErrorBanner()}>{children}</SetupErrorContext>
)

export const useSetupError = () => useContext(SetupErrorContext)
