import { useKeptFocus } from '@habitra/hooks'
import { Close } from '@habitra/icons'
import { useTheme } from '@habitra/tokens'
import type { ReactNode, Ref } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { Hoverable } from '../Hoverable'
import { Pressable } from '../PressableOpacity'
import { Skeleton } from '../Skeleton'
import { Typography } from '../Typography'
import { notAllowed } from './notAllowed'
import { useFilterTexts } from './strings'

interface FilterButtonBaseProps {
  /** Of what the clear button clears. */
  label: string
  /** What a screen reader calls the button; else it is what stands on it. */
  name?: string
  /** A text, or views. */
  children: ReactNode
  onPress: () => void
  /** Whether the button's menu is open. */
  active?: boolean
  isLoading?: boolean
  /** Whether a second button, joined to the first, takes the filter away. */
  clearable?: boolean
  onPressClear?: () => void
  buttonRef?: Ref<View>
  clearableRef?: Ref<View>
  style?: StyleProp<ViewStyle>
}

/** Opens the menu of a filter. */
export function FilterButtonBase({
  label,
  name,
  children,
  onPress,
  active = false,
  isLoading = false,
  clearable = false,
  onPressClear,
  buttonRef,
  clearableRef,
  style,
}: FilterButtonBaseProps) {
  const { colors, isLightMode, rounding, shadows, spacing } = useTheme()
  const { clear } = useFilterTexts()
  // The clear button may go by its own press.
  const { area, notePress } = useKeptFocus()
  return (
    <View ref={area} style={[{ flexDirection: 'row', borderRadius: rounding.md }, isLightMode && shadows.filterButton]}>
      <Hoverable>
        {({ hovered }) => (
          <Pressable
            ref={buttonRef}
            role="button"
            aria-label={name}
            aria-expanded={active}
            disabled={isLoading}
            onPress={onPress}
            style={[
              {
                flexDirection: 'row',
                alignItems: 'center',
                gap: spacing.xs,
                height: 34,
                paddingHorizontal: spacing.sm,
                borderWidth: 1,
                borderColor: colors.filterButtonBorder,
                borderRadius: rounding.md,
                backgroundColor: hovered || active ? colors.filterButtonHoverBackground : colors.filterButtonBackground,
              },
              clearable && { borderRightWidth: 0, borderTopRightRadius: 0, borderBottomRightRadius: 0 },
              isLoading && notAllowed,
              style,
            ]}
          >
            {isLoading ? (
              <Skeleton textVariation="semibold.body.medium" width={100} />
            ) : typeof children === 'string' ? (
              <Typography selectable={false}>{children}</Typography>
            ) : (
              children
            )}
          </Pressable>
        )}
      </Hoverable>
      {clearable && (
        <ClearButton
          clearableRef={clearableRef}
          label={clear(label)}
          onPressClear={() => {
            notePress()
            onPressClear?.()
          }}
        />
      )}
    </View>
  )
}

interface ClearButtonProps {
  label: string
  onPressClear: () => void
  clearableRef?: Ref<View>
  style?: StyleProp<ViewStyle>
}

function ClearButton({ label, onPressClear, clearableRef, style }: ClearButtonProps) {
  const { colors, rounding } = useTheme()
  return (
    <Hoverable>
      {({ hovered }) => (
        <Pressable
          ref={clearableRef}
          role="button"
          aria-label={label}
          onPress={onPressClear}
          style={[
            {
              height: '100%',
              justifyContent: 'center',
              paddingHorizontal: 6,
              borderWidth: 1,
              borderColor: colors.filterButtonBorder,
              borderLeftColor: colors.filterButtonDivider,
              borderTopRightRadius: rounding.md,
              borderBottomRightRadius: rounding.md,
              backgroundColor: hovered ? colors.filterButtonHoverBackground : colors.filterButtonBackground,
            },
            style,
          ]}
        >
          <Close size={20} color={colors.filterButtonAdornment} />
        </Pressable>
      )}
    </Hoverable>
  )
}
