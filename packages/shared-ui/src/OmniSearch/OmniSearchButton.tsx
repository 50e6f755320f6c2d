import { useOS } from '@habitra/hooks'
import { Search } from '@habitra/icons'
import { useTheme } from '@habitra/tokens'
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { Hoverable } from '../Hoverable'
import { PressableOpacity } from '../PressableOpacity'
import { Typography } from '../Typography'
import { useOmniSearchTexts } from './strings'

interface OmniSearchButtonProps {
  onOpen: () => void
  leftDetail?: (look: { color: string }) => ReactNode
  rightDetail?: (look: { color: string }) => ReactNode
  style?: StyleProp<ViewStyle>
}

/** Opens the search and names the keys for it, to which the screen has to listen. */
export function OmniSearchButton({ onOpen, leftDetail, rightDetail, style }: OmniSearchButtonProps) {
  const { colors, isLightMode, rounding, spacing } = useTheme()
  const { open } = useOmniSearchTexts()
  const os = useOS()
  const shortcut = os === 'macOS' || os === 'iOS' ? '⌘K' : 'Ctrl K'
  return (
    <Hoverable>
      {({ hovered }) => {
        const color = hovered ? colors.tertiary : colors.iconTier4
        return (
          <PressableOpacity
            role="button"
            aria-label={open}
            onPress={onOpen}
            style={({ pressed }) => [
              {
                flexDirection: 'row',
                alignItems: 'center',
                justifyContent: 'space-between',
                width: 165,
                height: 40,
                paddingHorizontal: spacing.sm,
                borderRadius: rounding.raisedSurface,
                backgroundColor: colors.backgroundContainer,
              },
              isLightMode && { borderWidth: 1, borderColor: hovered || pressed ? colors.gray400 : colors.borderLow },
              style,
            ]}
          >
            {leftDetail ? leftDetail({ color }) : <Search color={color} />}
            {rightDetail ? (
              rightDetail({ color })
            ) : (
              <Typography variation="semibold.caption.large" selectable={false} style={{ color }}>
                {shortcut}
              </Typography>
            )}
          </PressableOpacity>
        )
      }}
    </Hoverable>
  )
}
