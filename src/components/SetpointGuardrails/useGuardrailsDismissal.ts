import type { SetpointStep } from '@habitra/device-kit/thermostat'
import { useState } from 'react'

/** A banner that was closed stays closed until a step leads away from its limit. */
export function useGuardrailsDismissal() {
  const [dismissedGuardrailCool, setDismissedCool] = useState(false)
  const [dismissedGuardrailHeat, setDismissedHeat] = useState(false)
  return {
    dismissedGuardrailCool,
    dismissedGuardrailHeat,
    onSetpointBannerCoolClose: () => setDismissedCool(true),
    onSetpointBannerHeatClose: () => setDismissedHeat(true),
    onCoolingSetpoint: (step: SetpointStep) => step === 'increment' && setDismissedCool(false),
    onHeatingSetpoint: (step: SetpointStep) => step === 'decrement' && setDismissedHeat(false),
  }
}
