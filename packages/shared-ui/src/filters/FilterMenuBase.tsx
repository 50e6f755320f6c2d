import { useWindowDimensionsQuery } from '@habitra/hooks'
import { useTheme } from '@habitra/tokens'
import type { PropsWithChildren, RefObject } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { Popover, PopoverPanel } from '../Popover'

interface FilterMenuBaseProps extends PropsWithChildren {
  /** What the menu drops down from. */
  targetRef: RefObject<unknown>
  visible: boolean
  onClose: () => void
  /** For screen readers. */
  label: string
  /** Of the panel in a narrow window. */
  bottomPadding?: number
  style?: StyleProp<ViewStyle>
}

export function FilterMenuBase({
  targetRef,
  visible,
  onClose,
  label,
  bottomPadding = 16,
  style,
  children,
}: FilterMenuBaseProps) {
  const { colors, isDarkMode, rounding, shadows } = useTheme()
  const { small: isNarrow } = useWindowDimensionsQuery()
  const corners = isNarrow
    ? { borderTopLeftRadius: rounding.md, borderTopRightRadius: rounding.md }
    : { borderRadius: rounding.md }
  return (
    <Popover {...{ targetRef, visible, onClose }} aria-label={label}>
      <PopoverPanel
        width={400}
        style={[
          { padding: 0, paddingVertical: 0, backgroundColor: colors.filterMenuBackground },
          corners,
          shadows.regular,
          isDarkMode && { borderWidth: 1, borderColor: colors.filterMenuDivider },
          style,
        ]}
      >
        {/* Cuts off what passes the corners; on the panel itself that would take its shadow, too. */}
        <View style={[{ flexShrink: 1, overflow: 'hidden', paddingBottom: isNarrow ? bottomPadding : 0 }, corners]}>
          {children}
        </View>
      </PopoverPanel>
    </Popover>
  )
}
