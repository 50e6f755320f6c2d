import { CheckCircle } from '@habitra/icons'
import { Button, plainText, Typography, useTheme } from '@habitra/native-ui'
import { common } from '../../utils/strings'
import { Page } from './Page'
import { localeStrings } from './strings'
import { useTroubleshootRoute } from './useTroubleshootRoute'

/** The device answers again. */
export function HubSuccess() {
  const { device } = useTroubleshootRoute()
  return <SuccessPage isTitle text={localeStrings.device_all_set} name={device?.name || localeStrings.your_device} />
}

/** The lock works again after its power cycle. */
export function LockTroubleshootSuccessScreen() {
  const { device } = useTroubleshootRoute()
  return <SuccessPage text={localeStrings.lock_all_set} name={device?.name || localeStrings.your_lock} />
}

interface SuccessPageProps {
  /** The page has no header: its text is what it is called. */
  isTitle?: boolean
  text: string
  name: string
}

function SuccessPage({ isTitle = false, text, name }: SuccessPageProps) {
  const { colors, spacing } = useTheme()
  const { exit } = useTroubleshootRoute()
  return (
    <Page
      style={{ alignItems: 'center', justifyContent: 'center', gap: spacing.xxl }}
      foot={<Button onPress={exit}>{common.localeStrings.done}</Button>}
    >
      <CheckCircle size={132} color={colors.primary} />
      <Typography
        {...(isTitle ? { role: 'heading', 'aria-level': 1 } : { ...plainText, role: 'status' })}
        variation="semibold.body.medium"
        color="primary"
        style={{ fontSize: 18, lineHeight: 24, textAlign: 'center' }}
      >
        {localeStrings.formatString(text, name)}
      </Typography>
    </Page>
  )
}
