import { StepsIndicator } from '@habitra/native-ui'
import { localeStrings } from './strings'

/** The two steps of turning two-factor authentication on. */
export const TfaSteps = ({ activeStep }: { activeStep: 0 | 1 }) => (
  <StepsIndicator
    steps={[{ label: '' }, { label: localeStrings.save_recovery_codes }]}
    activeStep={activeStep}
    showStepNum={false}
    showStepLabels={false}
  />
)
