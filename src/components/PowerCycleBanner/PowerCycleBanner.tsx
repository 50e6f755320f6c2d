import { ExclamationCircleSolid } from '@habitra/icons'
import { Banner, BannerActions, BannerIcon, useTheme } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { useUnitDevice } from '../../hooks/devices'
import { storedIds, useSetStoredIds, useStoredIds } from '../../utils/storage'
import { common } from '../../utils/strings'
import { useFABBottomTabInset } from '../TabBar'
import { getLocksToPowerCycle, useUnitHealth } from './health'
import { localeStrings } from './strings'

/** Locks whose banner was dismissed or followed. The phone remembers them for good. */
const seenLocks = storedIds('powerCycleBannerSeen', 'number')

const RIM = 4

interface PowerCycleBannerProps {
  /** Of the banner; 0 while there is none. */
  onHeightChange: (height: number) => void
}

/** Leads to the help for the first lock that needs it. */
export function PowerCycleBanner({ onHeightChange }: PowerCycleBannerProps) {
  const { spacing } = useTheme()
  const bottom = useFABBottomTabInset()
  const lock = useLockToAnnounce()
  return (
    <View
      onLayout={({ nativeEvent }) => onHeightChange(nativeEvent.layout.height)}
      style={{ position: 'absolute', left: spacing.md - RIM, right: spacing.md - RIM, bottom: bottom - RIM }}
    >
      {lock && <LockBanner lock={lock} />}
    </View>
  )
}

function useLockToAnnounce() {
  const { data: health } = useUnitHealth()
  const { data: seen } = useStoredIds(seenLocks)
  return health && seen && getLocksToPowerCycle(health).find((id) => !seen.includes(id))
}

function LockBanner({ lock }: { lock: number }) {
  const { colors, rounding, shadows } = useTheme()
  const { navigate } = useNavigation()
  const { mutate: setSeen } = useSetStoredIds(seenLocks)
  const { data: device } = useUnitDevice(lock)

  const onDismiss = () => setSeen((stored) => [...stored, lock])
  const actions = [{ label: common.localeStrings.dismiss, onPress: onDismiss }]
  if (device) {
    const { id, type, attributes } = device
    const onTroubleshoot = () => {
      navigate('SupportModal', { screen: 'TroubleshootLockPowerCycle', params: { id, type, attributes } })
      onDismiss()
    }
    actions.unshift({ label: common.localeStrings.troubleshoot, onPress: onTroubleshoot })
  }
  return (
    // The rim sets it off from a banner of the same colour that scrolls below it.
    <View
      style={[
        { borderRadius: rounding.banner + RIM, padding: RIM, backgroundColor: colors.pageBackground },
        shadows.banner,
      ]}
    >
      <Banner
        color="warning"
        border={false}
        leftDetail={<BannerIcon icon={ExclamationCircleSolid} />}
        bottomDetail={<BannerActions actions={actions} />}
      >
        {localeStrings.banner_message}
      </Banner>
    </View>
  )
}
