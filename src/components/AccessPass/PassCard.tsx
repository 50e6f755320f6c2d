import { Skeleton, Typography, useTheme } from '@habitra/native-ui'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { useAccessPassHeader, type PassKind } from './useAccessPassHeader'

interface PassCardProps extends PassKind {
  backgroundColor: string
  color: string
  message: string
  /** Beside the title. */
  help?: ReactNode
  /** What a finger or the phone does about it. */
  children: ReactNode
}

/** What a pass is for on the left, what to do with it on the right. */
export function PassCard({ backgroundColor, color, message, help, children, ...kind }: PassCardProps) {
  const { text, titleType } = useAccessPassHeader(kind)
  return (
    <PassSurface backgroundColor={backgroundColor} isWidget={kind.isWidget}>
      <View style={{ flex: 1, gap: 8 }}>
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
          <Typography variation={titleType} style={{ flexShrink: 1, color }}>
            {text}
          </Typography>
          {help}
        </View>
        <Typography style={{ fontSize: 14, lineHeight: 20, color }}>{message}</Typography>
      </View>
      {children}
    </PassSurface>
  )
}

/** Stands for a pass until it is known whether the phone may use it. */
export function AccessPassLoading({ isWidget = false }: { isWidget?: boolean }) {
  const { colorByMode } = useTheme()
  return (
    <PassSurface backgroundColor={colorByMode('gray075', 'gray950')} isWidget={isWidget}>
      <View style={{ flex: 1, gap: 8 }}>
        <Skeleton width="75%" textVariation="semibold.title.four" />
        <Skeleton width="75%" textVariation="regular.body.medium" />
      </View>
      <View style={[column, { gap: 4 }]}>
        <Skeleton circle width={CIRCLE} />
        <Skeleton width="75%" textVariation="regular.body.medium" />
      </View>
    </PassSurface>
  )
}

interface PassSurfaceProps {
  backgroundColor: string
  isWidget: boolean
  children: ReactNode
}

function PassSurface({ backgroundColor, isWidget, children }: PassSurfaceProps) {
  const { rounding, shadows, spacing } = useTheme()
  const surface = { padding: spacing.md, paddingRight: spacing.xs, borderRadius: rounding.lg, backgroundColor }
  return <View style={[row, surface, !isWidget && shadows.xxs]}>{children}</View>
}

/** As high as its neighbours, where there are any. */
const row = { flexDirection: 'row', alignItems: 'center', gap: 8, flexGrow: 1, minHeight: 124 } as const

/** Of the sign on the right. */
export const CIRCLE = 52
export const column = { width: 100, alignItems: 'center', gap: 4 } as const
