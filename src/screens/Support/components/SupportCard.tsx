import type { IconComponent } from '@habitra/icons'
import { plainText, PressableOpacity, Typography, useTheme } from '@habitra/native-ui'
import { View, type Role } from 'react-native'
import { useColorValues } from '../useColorValues'
import { SupportIcon } from './SupportIcon'

interface SupportCardProps {
  icon: IconComponent
  title: string
  subtitle: string
  cardType?: 'lockedOut' | 'troubleShooting'
  role?: Extract<Role, 'button' | 'link'>
  onPress: () => void
}

/** One way to get help. */
export function SupportCard({ icon, title, subtitle, cardType, role = 'button', onPress }: SupportCardProps) {
  const { colorByMode, rounding, spacing } = useTheme()
  const { tile, icon: iconColor, ...texts } = looks[cardType ?? 'plain']
  const { title: titleColor, subtitle: subtitleColor } = useColorValues(texts)
  return (
    <PressableOpacity
      role={role}
      onPress={onPress}
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        gap: spacing.md,
        padding: spacing.md,
        borderRadius: rounding.xxl,
        backgroundColor: colorByMode('gray085', 'gray800'),
      }}
    >
      <SupportIcon Icon={icon} color={iconColor} backgroundColor={tile} borderRadius={24} />
      <View style={{ flex: 1 }}>
        <Typography {...plainText} variation="semibold.body.medium" style={{ color: titleColor }}>
          {title}
        </Typography>
        <Typography style={{ fontSize: 14, lineHeight: 20, color: subtitleColor }}>{subtitle}</Typography>
      </View>
    </PressableOpacity>
  )
}

const looks = {
  lockedOut: {
    title: { light: 'error700', dark: 'error300' },
    subtitle: { light: 'error700', dark: 'error300' },
    tile: { light: 'error200', dark: 'error300' },
    icon: { light: 'error800', dark: 'error100' },
  },
  troubleShooting: {
    title: { light: 'turquoise800', dark: 'turquoise500' },
    subtitle: { light: 'turquoise800', dark: 'turquoise500' },
    tile: { light: 'turquoise200', dark: 'turquoise700' },
    icon: { light: 'turquoise700', dark: 'turquoise300' },
  },
  plain: {
    title: { light: 'gray900', dark: 'gray050' },
    subtitle: { light: 'gray700', dark: 'gray200' },
    tile: { light: 'gray200', dark: 'gray600' },
    icon: { light: 'gray700', dark: 'gray100' },
  },
}
