import { ExclamationCircle, Key } from '@habitra/icons'
import { ActivityIndicator, plainText, Typography, useTheme } from '@habitra/native-ui'
import { View } from 'react-native'
import { crashReporting } from '../../../bridges/crashReporting'
import { spellOut } from '../../../utils/accessItems'
import { common } from '../../../utils/strings'
import { localeStrings } from './strings'
import type { CheckingState } from './useUnitAccessDelayedFetcher'

interface StageProps {
  stage: CheckingState
}

export function PollingIndicatorIcon({ stage }: StageProps) {
  const { colors } = useTheme()
  if (stage === 'Failed') return <ExclamationCircle size={48} color={colors.primary} />
  if (stage === 'Success') return <Key size={48} color={colors.primary} />
  return <ActivityIndicator size={48} />
}

export function StatusHeader({ stage }: StageProps) {
  const { failed, done_exclamation, updating } = common.localeStrings
  const texts: Partial<Record<CheckingState, string>> = { Failed: failed, Success: done_exclamation }
  return (
    <Typography
      {...plainText}
      role="status"
      weight="semibold"
      color="textTitle"
      style={{ fontSize: 22, lineHeight: 28 }}
    >
      {texts[stage] ?? updating}
    </Typography>
  )
}

/** Between digits, and after the last one, too. */
const SPACING = 12

export function DisplayCode({ code }: { code: string }) {
  const { colors } = useTheme()
  return (
    <crashReporting.Masked>
      <View role="img" aria-label={spellOut(code)} style={{ paddingStart: SPACING }}>
        <Typography
          {...plainText}
          weight="semibold"
          style={{ fontSize: 64, lineHeight: 66, letterSpacing: SPACING, textAlign: 'center', color: colors.primary }}
        >
          {code}
        </Typography>
      </View>
    </crashReporting.Masked>
  )
}

export const CodeInstructions = () => (
  <>
    <Typography color="textTitle" style={{ textAlign: 'center' }}>
      {localeStrings.personal_code_title}
    </Typography>
    <Typography style={{ textAlign: 'center' }}>{localeStrings.personal_code_description}</Typography>
  </>
)
