import { DeviceLeakSensorBadgeStatic } from '@habitra/device-kit'
import { Check } from '@habitra/icons'
import { useTheme } from '@habitra/native-ui'
import { View } from 'react-native'

const SIZE = 80

export function LeakAlertBadge({ confirmed = false }: { confirmed?: boolean }) {
  const { errorMutedBackground } = useTheme().colors
  return (
    <View
      aria-hidden
      style={{
        width: SIZE,
        height: SIZE,
        borderRadius: SIZE / 2,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: errorMutedBackground,
      }}
    >
      <DeviceLeakSensorBadgeStatic status="leak" size={60} fillContainer />
      {confirmed && <CheckDisc borderColor={errorMutedBackground} />}
    </View>
  )
}

export function NoLeakAlertBadge() {
  const { deviceBadgeBackground } = useTheme().colors
  return (
    <View aria-hidden style={{ width: SIZE, height: SIZE }}>
      <DeviceLeakSensorBadgeStatic status="noLeak" size={SIZE} fillContainer />
      <CheckDisc borderColor={deviceBadgeBackground} />
    </View>
  )
}

function CheckDisc({ borderColor }: { borderColor: string }) {
  const { colors, colorByMode } = useTheme()
  return (
    <View
      style={{
        position: 'absolute',
        right: -8,
        bottom: 0,
        width: 32,
        height: 32,
        borderWidth: 2,
        borderColor,
        borderRadius: 16,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: colors.greenPrimary,
      }}
    >
      <Check size={18} strokeWidth={3} color={colorByMode('white', 'gray900')} />
    </View>
  )
}
