import { DeviceAlarmBadgeStatic } from '@habitra/device-kit'
import { isLeftOverTap } from '@habitra/hooks'
import { PressableOpacity, Typography, useTheme } from '@habitra/native-ui'
import { View, type GestureResponderEvent } from 'react-native'
import type { SecuritySystemStatus } from '../api'

interface SecurityHomeActionProps {
  title?: string
  status: SecuritySystemStatus
  /** Of the ring. */
  iconColor: string
  onPress: () => unknown
  scale?: number
  'aria-label': string
}

/** The large round button that shows how the home is, and changes it. */
export function SecurityHomeAction({
  title,
  status,
  iconColor,
  onPress,
  scale = 1,
  'aria-label': label,
}: SecurityHomeActionProps) {
  const { colors, shadows } = useTheme()
  const size = 60 * scale
  const circle = { width: size, height: size, borderRadius: size / 2 }
  // A quick home has answered between the halves of a double tap: the second would take back what the first has done.
  const press = (event: GestureResponderEvent) => (isLeftOverTap(label, event) ? undefined : onPress())
  return (
    <PressableOpacity
      role="button"
      aria-label={label}
      onPress={press}
      style={{ alignItems: 'center', borderRadius: title ? 0 : size / 2 }}
    >
      <View
        style={[
          circle,
          { alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderColor: iconColor },
          { backgroundColor: colors.pageBackground },
          shadows.xxs,
        ]}
      >
        <DeviceAlarmBadgeStatic status={status} size={size - 4} fillContainer />
      </View>
      {title ? <Typography variation="regular.caption.medium">{title}</Typography> : null}
    </PressableOpacity>
  )
}
