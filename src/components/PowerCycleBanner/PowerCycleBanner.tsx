import { ExclamationCircleSolid } from '@habitra/icons'
import { Banner, BannerActions, BannerIcon, useTheme, type Navigator } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { useUnitDevice } from '../../hooks/devices'
import { storedIds, useSetStoredIds, useStoredIds } from '../../utils/storage'
import { useFABBottomTabInset } from '../TabBar'
import { getLocksToPowerCycle, useUnitHealth } from './health'
import { localeStrings } from './strings'

/** Locks whose banner is done with, on this phone for good. */
const seenLocks = storedIds('powerCycleBannerSeen', 'number')

/** Leads to the help for the first lock that needs it. */
export function PowerCycleBanner() {
  const { spacing } = useTheme()
  const { navigate } = useNavigation<Navigator>()
  const bottom = useFABBottomTabInset()
  const { data: health } = useUnitHealth()
  const { data: seen } = useStoredIds(seenLocks)
  const { mutate: setSeen } = useSetStoredIds(seenLocks)
  const lock = health && seen && getLocksToPowerCycle(health).find((id) => !seen.includes(id))
  const { data: device } = useUnitDevice(lock)
  if (!lock) return null

  const onDismiss = () => setSeen((stored) => [...stored, lock])
  const actions = [{ label: localeStrings.dismiss, onPress: onDismiss }]
  if (device) {
    const { id, type, attributes } = device
    const onTroubleshoot = () => {
      navigate('SupportModal', { screen: 'TroubleshootLockPowerCycle', params: { id, type, attributes } })
      onDismiss()
    }
    actions.unshift({ label: localeStrings.troubleshoot, onPress: onTroubleshoot })
  }
  return (
    <View style={{ position: 'absolute', left: spacing.md, right: spacing.md, bottom }}>
      <Banner
        raised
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
