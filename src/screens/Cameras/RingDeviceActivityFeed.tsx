import { Close } from '@habitra/icons'
import { useTheme } from '@habitra/native-ui'
import { useRoute, type RouteProp } from '@react-navigation/native'
import { View } from 'react-native'
import { TabTheme } from '../../components/AppTheme'
import { useHeaderLeftButton, useHeaderTitle } from '../../components/HeaderOptions'
import { RecordGone, RetryScreen } from '../../components/MessageScreen'
import type { RouteParams } from '../../components/navigation'
import { Loading } from '../../components/SendingCover'
import { getNewsOf } from '../../hooks/notifications'
import { useMarkResidentNotificationsRead } from '../../hooks/residentNotifications'
import { ringKeys, useRingDevice } from '../../hooks/ring'
import { statusOf } from '../../utils/http'
import { a11y } from '../../utils/strings'
import { useUnitId } from '../../utils/units'
import { RingDeviceControls } from './RingDeviceControls'

/** One camera and what it has recorded. Whoever opens it has read that its battery is low. */
export function RingDeviceActivityFeed() {
  const { colors } = useTheme()
  const { id } = useRoute<RouteProp<RouteParams, 'RingDeviceActivityFeed'>>().params
  const unitId = useUnitId()
  const { data: device, error, isPaused, isPending, refetch } = useRingDevice(id)
  useHeaderLeftButton({ icon: Close, 'aria-label': a11y.localeStrings.go_back_a11y_label })
  useHeaderTitle(isPending ? '' : device?.description || 'Ring', true)
  useMarkResidentNotificationsRead(
    {
      unit_id: unitId ? [unitId] : [],
      event_type: getNewsOf('RingDeviceActivityFeed'),
      custom_data: { device_id: [id] },
    },
    { enabled: Boolean(unitId && id) },
  )
  if (statusOf(error) === 404) return <RecordGone listedIn={ringKeys.devices(unitId)} />
  if (!device && (error || isPaused)) return <RetryScreen onRetry={() => void refetch()} />
  return (
    <TabTheme>
      <View style={{ flex: 1, backgroundColor: colors.pageBackground }}>
        {device ? (
          <RingDeviceControls device={device} />
        ) : (
          <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
            <Loading size={48} />
          </View>
        )}
      </View>
    </TabTheme>
  )
}
