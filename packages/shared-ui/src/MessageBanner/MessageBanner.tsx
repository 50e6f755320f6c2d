import { Close, type IconComponent } from '@habitra/icons'
import { useTheme } from '@habitra/tokens'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { useKitTexts } from '../kitTexts'
import { PressableOpacity, touchReach } from '../PressableOpacity'
import { HStack } from '../Stack'
import { plainText } from '../Text/plainText'
import { Typography } from '../Typography'

export interface MessageBannerProps {
  title?: string
  children?: ReactNode
  variation?: (typeof families)[number] | 'grayscale'
  icon?: IconComponent
  /** The icon stands before the title instead of beside the whole text. */
  iconTopAligned?: boolean
  /** Brings the close button; the caller then takes the banner away. */
  onClose?: () => void
}

const families = ['error', 'warning', 'success', 'info'] as const

/** A tinted box with a message, in the flow of a screen. */
export function MessageBanner({
  title,
  children,
  variation = 'grayscale',
  icon: Icon,
  iconTopAligned = false,
  onClose,
}: MessageBannerProps) {
  const { colorByMode, fonts, rounding } = useTheme()
  const { close } = useKitTexts()
  const family = families.find((name) => name === variation) ?? 'gray'
  const color = colorByMode(`${family}800`, `${family}900`)
  return (
    <View
      role={variation === 'error' ? 'alert' : undefined}
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        gap: 20,
        padding: 20,
        borderWidth: 1,
        borderRadius: rounding.md,
        borderColor: colorByMode(`${family}300`, `${family}200`),
        backgroundColor: colorByMode(`${family}100`, `${family}200`),
      }}
    >
      {Icon && !iconTopAligned && <Icon size={24} color={color} />}
      <View style={{ flex: 1 }}>
        {title && (
          <HStack spacing={8} align="center">
            {Icon && iconTopAligned && (
              <View>
                <Icon size={20} color={color} />
              </View>
            )}
            <Typography {...plainText} type="title5" style={{ color, flexShrink: 1 }}>
              {title}
            </Typography>
          </HStack>
        )}
        {children && (
          <Typography type="captionLarge" style={[fonts.regular, { color }]}>
            {children}
          </Typography>
        )}
      </View>
      {onClose && (
        <PressableOpacity
          role="button"
          aria-label={close}
          onPress={() => onClose()}
          style={[touchReach(12), { alignSelf: 'flex-start' }]}
        >
          <Close size={16} color={color} />
        </PressableOpacity>
      )}
    </View>
  )
}
