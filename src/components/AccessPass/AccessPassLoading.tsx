import { Skeleton, useTheme } from '@habitra/native-ui'
import type { ReactNode } from 'react'
import { View } from 'react-native'

/** Stands for a pass until it is known whether the phone may use it. */
export function AccessPassLoading({ isWidget = false }: { isWidget?: boolean }) {
  const { colorByMode } = useTheme()
  return (
    <PassSurface backgroundColor={colorByMode('gray075', 'gray950')} isWidget={isWidget}>
      <View style={texts}>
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

export function PassSurface({ backgroundColor, isWidget, children }: PassSurfaceProps) {
  const { rounding, shadows, spacing } = useTheme()
  const surface = { padding: spacing.md, paddingRight: spacing.xs, borderRadius: rounding.lg, backgroundColor }
  return <View style={[row, surface, !isWidget && shadows.xxs]}>{children}</View>
}

/** As high as its neighbours, where there are any. */
const row = {
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  alignContent: 'center',
  justifyContent: 'center',
  gap: 8,
  flexGrow: 1,
  minHeight: 124,
} as const

/** Where a long word would have to be broken beside the sign, the sign goes below. */
export const texts = { flexGrow: 1, flexShrink: 1, flexBasis: 96, gap: 8 } as const

/** Of the sign on the right. */
export const CIRCLE = 52
export const column = { width: 100, alignItems: 'center', gap: 4 } as const
