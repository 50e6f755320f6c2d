import { Close } from '@habitra/icons'
import { Button } from '@habitra/native-ui'
import type { ReactNode } from 'react'
import { useHeaderLeftButton } from '../../components/HeaderOptions'
import { Thanks } from '../../components/Thanks'
import { customFont } from '../../hooks/branding'
import { useCloseScreen } from '../../hooks/useCloseScreen'
import { a11y, common } from '../../utils/strings'
import { LeakAlertBadge, NoLeakAlertBadge } from './badges'
import { localeStrings } from './strings'

export const ConfirmLeakConfirmation = () => (
  <Confirmation
    picture={<LeakAlertBadge confirmed />}
    title={localeStrings.confirm_leak_thankyou}
    text={localeStrings.created_service_request}
  />
)

export const FalseLeakAlertConfirmation = () => (
  <Confirmation
    picture={<NoLeakAlertBadge />}
    title={localeStrings.report_thankyou}
    text={localeStrings.closing_service_request}
  />
)

/** Nothing lies below it in its stack: going back closes the whole flow. */
function Confirmation(props: { picture: ReactNode; title: string; text: string }) {
  const close = useCloseScreen()
  useHeaderLeftButton({ icon: Close, 'aria-label': a11y.localeStrings.close_a11y_label })
  return (
    <Thanks
      {...props}
      advice={localeStrings.additonal_questions}
      titleStyle={{ fontFamily: customFont('Rubik', '600') }}
    >
      <Button onPress={close}>{common.localeStrings.ok.toUpperCase()}</Button>
    </Thanks>
  )
}
