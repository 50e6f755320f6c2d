import { useWebEvent } from '@habitra/hooks'
import { Check } from '@habitra/icons'
import { Hoverable, Pressable, Typography, useTheme } from '@habitra/shared-ui'
import { useRef } from 'react'
import { Platform, type GestureResponderEvent, type View } from 'react-native'
import { labelToID } from './options'

/** An option with what the list says of it, which takes the place of fields of the same names. */
export type ListEntry<Option> = Option & { key: unknown; selected: boolean; focused: boolean }

interface ComboBoxOptionProps<Option> {
  option: ListEntry<Option>
  getOptionLabel: (option: Option) => string
  index: number
  onPress: (option: ListEntry<Option>, event: GestureResponderEvent) => void
}

export function ComboBoxOption<Option>({ option, getOptionLabel, index, onPress }: ComboBoxOptionProps<Option>) {
  const { colors, spacing } = useTheme()
  const row = useRef<View>(null)
  const { selected, focused } = option
  const label = getOptionLabel(option)
  // The search box keeps the keyboard.
  useWebEvent(row, 'mousedown', (event) => event.preventDefault())

  return (
    <Hoverable>
      {({ hovered }) => (
        <Pressable
          ref={row}
          id={labelToID(label, index)}
          {...(Platform.OS === 'web'
            ? { role: 'option', tabIndex: -1 }
            : { role: 'checkbox', 'aria-checked': selected })}
          aria-selected={selected}
          onPress={(event) => onPress(option, event)}
          style={({ pressed }) => ({
            flexDirection: 'row',
            alignItems: 'center',
            gap: spacing.xs,
            minHeight: 44,
            paddingHorizontal: spacing.sm,
            paddingVertical: spacing.xs,
            backgroundColor: hovered || pressed || focused || selected ? colors.backgroundMuted : 'transparent',
            ...(index === 0 && { borderTopLeftRadius: 4, borderTopRightRadius: 4 }),
          })}
        >
          <Typography selectable={false} color={selected ? 'textTitle' : 'textBody'} style={{ flex: 1 }}>
            {label}
          </Typography>
          {selected && <Check size={20} color={colors.iconTier1} />}
        </Pressable>
      )}
    </Hoverable>
  )
}
