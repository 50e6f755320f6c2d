import { Battery0, Battery100, Battery25, Battery50, Battery75 } from '@habitra/icons'
import { Chip, Pressable, Spacer, Typography, useTheme } from '@habitra/native-ui'
import { useEffect, useRef } from 'react'
import { AccessibilityInfo, Platform, View } from 'react-native'
import { customFont } from '../../hooks/branding'
import { usePopoverTitleID } from '../BottomDrawer'
import { MenuIcon } from './MenuIcon'
import { localeStrings } from './strings'

interface MenuHeaderProps {
  name: string
  /** Per cent; without one there is no battery. */
  batteryLevel?: number | null
  /** Lets the resident change the name. */
  onPress?: () => void
}

/** Names what a menu is for. */
export function MenuHeader({ name, batteryLevel, onPress }: MenuHeaderProps) {
  const { spacing } = useTheme()
  const row = {
    ref: useScreenReaderFocus(name),
    style: { minHeight: 32, flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  } as const
  const title = (
    <Typography
      id={usePopoverTitleID()}
      variation="regular.body.large"
      // Without a least width a long word breaks instead of reaching out of the window.
      style={{ flexShrink: 1, minWidth: 0, fontFamily: customFont('Rubik', '600') }}
    >
      {name}
    </Typography>
  )
  return (
    <>
      {onPress ? (
        <Pressable {...row} role="button" accessibilityHint="Press to edit title" onPress={onPress}>
          {title}
          <MenuIcon.Pencil />
        </Pressable>
      ) : (
        <View {...row} accessible role="heading" aria-level={2}>
          {title}
        </View>
      )}
      {typeof batteryLevel === 'number' && (
        <View style={{ flexDirection: 'row', paddingVertical: spacing.xxs }}>
          <BatteryChip level={batteryLevel} />
        </View>
      )}
      <Spacer height={spacing.md} />
    </>
  )
}

/** A screen reader begins with the name; in the browser the drawer itself sees to the focus. */
function useScreenReaderFocus(name: string) {
  const row = useRef<View>(null)
  useEffect(() => {
    if (row.current && Platform.OS !== 'web') AccessibilityInfo.sendAccessibilityEvent(row.current, 'focus')
  }, [name])
  return row
}

function BatteryChip({ level }: { level: number }) {
  const { colors } = useTheme()
  const { icon, color } = getBattery(level)
  return (
    <Chip variation="outlined" color={color} iconLeft={icon} iconLeftColor={colors[`${color}Primary`]}>
      {localeStrings.formatString(localeStrings.percent_battery, level)}
    </Chip>
  )
}

export function getBattery(level: number) {
  if (level > 75) return { icon: Battery100, color: 'success' } as const
  if (level > 50) return { icon: Battery75, color: 'success' } as const
  if (level > 25) return { icon: Battery50, color: 'warning' } as const
  return { icon: level > 10 ? Battery25 : Battery0, color: 'error' } as const
}
