import type { IconComponent } from '@habitra/icons'
import { plainText, PressableOpacity, Skeleton, Typography, useTheme } from '@habitra/native-ui'
import type { ReactNode } from 'react'
import { View } from 'react-native'

interface LabelledRowProps {
  icon: IconComponent
  title: string
  /** A line of text shows its place while there is none. */
  children: ReactNode
  /** What screen readers say of a row that can be pressed. */
  label?: string
  RightAdornment?: IconComponent
  onPress?: () => void
}

/** One fact about a reservation. */
export function LabelledRow({ icon: Icon, title, children, label, RightAdornment, onPress }: LabelledRowProps) {
  const { colors, spacing } = useTheme()
  const content = (
    <>
      <Icon size={24} color={colors.textCaption} />
      <View style={{ flex: 1, gap: spacing.xxs }}>
        <Typography {...plainText} variation="semibold.title.five" color="primary">
          {title}
        </Typography>
        {children === undefined ? <Skeleton width={160} textVariation="regular.caption.large" /> : null}
        {typeof children === 'string' ? <Typography>{children}</Typography> : children}
      </View>
      {RightAdornment && <RightAdornment size={24} color={colors.primary} />}
    </>
  )
  const style = { flexDirection: 'row', gap: spacing.md } as const
  if (!onPress) return <View style={style}>{content}</View>
  return (
    <PressableOpacity role="button" aria-label={label} onPress={onPress} style={[style, { alignItems: 'center' }]}>
      {content}
    </PressableOpacity>
  )
}
