/*
 * Draws the kit's device badges in three sizes, one block below the other, on the page colour of
 * the theme. A table pairs each badge component with the statuses to show, and the sketch flattens
 * it into single pictures for each size.
 */
import * as kit from '@habitra/device-kit'
import { useTheme } from '@habitra/tokens'
import type { ComponentType } from 'react'
import { ScrollView, View } from 'react-native'

/**
 * The type admits any device status beside any badge, so the compiler does not tell whether a
 * status belongs to the component in its row. A further badge needs only a row here.
 */
const badges: [ComponentType<kit.DeviceBadgeProps>, kit.DeviceStatus[]][] = [
  [kit.DeviceCommonBadgeStatic, ['unknown', 'offline', 'online', 'error', 'occupied', 'tampered']],
  [kit.DeviceAlarmBadgeStatic, ['armed', 'disarmed', 'triggered']],
  [kit.DeviceRingDoorbellBadgeStatic, ['idle', 'motion', 'ringing']],
  [kit.DeviceRingStickUpBadgeStatic, ['idle']],
  [kit.DeviceRingFloodlightBadgeStatic, ['idle']],
  [kit.DeviceRingSpotlightBadgeStatic, ['idle']],
  [kit.DeviceContactSensorBadgeStatic, ['contact', 'noContact']],
  [kit.DeviceDimmerBadgeStatic, ['on', 'off']],
  [kit.DeviceFlowSensorBadgeStatic, ['leakClosed', 'leakOpen', 'noLeakClosed', 'noLeakOpen']],
  [kit.DeviceGarageDoorBadgeStatic, ['open', 'closed']],
  [kit.DeviceLeakSensorBadgeStatic, ['leak', 'noLeak']],
  [kit.DeviceLockBadgeStatic, ['locked', 'unlocked', 'jammed']],
  [kit.DeviceMotionSensorBadgeStatic, ['motion', 'noMotion']],
  [kit.DeviceRepeaterBadgeStatic, ['alert', 'noAlert']],
  [kit.DeviceShadesBadgeStatic, ['closed', 'open25', 'open50', 'open75', 'open100']],
  [kit.DeviceSirenBadgeStatic, ['on', 'off']],
  [kit.DeviceSwitchBadgeStatic, ['on', 'off']],
]

/** Every picture as it stands in a list, on a card and in a detail view. */
export default function BadgesSketch() {
  // Statuses such as idle recur in several rows, so the keys below join the row's index to the
  // status, as in "3 idle" and "4 idle". Only at size 24 does a badge fill its container and go
  // without a battery level; at 64 and 160 it gets a level of 40.
  const { colors } = useTheme()
  return (
    <ScrollView style={{ backgroundColor: colors.pageBackground }} contentContainerStyle={{ padding: 16, gap: 24 }}>
      {[24, 64, 160].map((size) => (
        <View key={size} style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
          {badges.flatMap(([Badge, statuses], kind) =>
            statuses.map((status) => (
              <Badge
                key={`${kind} ${status}`}
                status={status}
                size={size}
                fillContainer={size === 24}
                batteryLevel={size === 24 ? undefined : 40}
              />
            )),
          )}
        </View>
      ))}
    </ScrollView>
  )
}
