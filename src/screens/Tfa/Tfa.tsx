import { HStack, Skeleton, useKitTexts, useTheme, VStack } from '@habitra/native-ui'
import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useAtomValue } from 'jotai'
import { useEffect, useEffectEvent } from 'react'
import { hasLeftTfaChannel, tfaRecoveryCodesAtom } from '../../app/store/atoms/twoFactor'
import { useHeaderLeftBack, useHeaderTitle } from '../../components/HeaderOptions'
import type { StackNavigation, TfaRoutes } from '../../components/navigation'
import { useBriefBanner } from '../../utils/banners'
import { useTfaEnabled } from '../../utils/socket'
import { localeStrings } from './strings'
import { TfaDisabled } from './TfaDisabled'
import { TfaEnable } from './TfaEnable'
import { useTfaCheck } from './useTfaCheck'

/** Turns two-factor authentication on or off, whichever is left to do. */
export function Tfa() {
  const { data: isEnabled } = useTfaEnabled()
  const isFocused = useIsFocused()
  const { areSeen } = useAtomValue(tfaRecoveryCodesAtom)
  // Another phone may have turned it on or off since the platform was last asked.
  useEffect(hasLeftTfaChannel, [])
  useTfaCheck()
  useHeaderTitle(localeStrings.two_factor_title)
  useHeaderLeftBack({})
  useWayToRecoveryCodes(isFocused && !areSeen)

  if (isEnabled === undefined) return <Loading />
  return isEnabled ? <TfaDisabled /> : <TfaEnable />
}

/** The codes of an enrolment show as soon as they are there, also when their answer was late. */
function useWayToRecoveryCodes(areWaiting: boolean) {
  const { navigate } = useNavigation<StackNavigation<TfaRoutes>>()
  const show = useBriefBanner()
  const lead = useEffectEvent(() => {
    show({ color: 'success', text: localeStrings.tfa_enabled, duration: 3000 })
    navigate('TfaRecoveryCodes')
  })
  useEffect(() => {
    if (areWaiting) lead()
  }, [areWaiting])
}

function Loading() {
  const { colors, spacing } = useTheme()
  return (
    <HStack
      accessible
      role="progressbar"
      aria-label={useKitTexts().loading}
      spacing={spacing.md}
      style={{ flex: 1, padding: spacing.md, backgroundColor: colors.pageBackground }}
    >
      <VStack spacing={spacing.xs} style={{ flex: 1 }}>
        <Skeleton textVariation="semibold.title.two" />
        <Skeleton height={100} />
      </VStack>
      <Skeleton height={40} width={112} />
    </HStack>
  )
}
