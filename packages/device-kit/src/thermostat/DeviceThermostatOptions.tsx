import { Close, KabobVertical } from '@habitra/icons'
import { Pressable, useActionSheet } from '@habitra/shared-ui'
import { useTheme } from '@habitra/tokens'

/** What a thermostat can do that its modes don't offer. */
export function DeviceThermostatOptions({
  enableEmergencyHeat,
  size,
}: {
  enableEmergencyHeat: () => void
  size: number
}) {
  const { colors } = useTheme()
  const { buttonProps, isOpen } = useActionSheet({
    description: 'Options',
    actions: [
      {
        label: 'Enable Emergency Heat',
        onPress: ({ onClose }) => {
          enableEmergencyHeat()
          onClose()
        },
      },
    ],
  })
  return (
    <Pressable
      role="button"
      aria-label="Options"
      {...buttonProps}
      hitSlop={8}
      style={{ position: 'absolute', top: 0, right: 0, padding: 5 }}
    >
      {isOpen ? <Close color={colors.iconTier4} /> : <KabobVertical size={size} color={colors.iconTier4} />}
    </Pressable>
  )
}
