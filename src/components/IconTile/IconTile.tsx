import { useTheme } from '@habitra/native-ui'
import type { ReactNode } from 'react'
import { View } from 'react-native'

interface IconTileProps {
  size?: number
  backgroundColor?: string
  borderRadius?: number
  children: ReactNode
}

/** The small square on which the sign of a record stands. The text beside it says what it means. */
export function IconTile({ size = 44, backgroundColor, borderRadius, children }: IconTileProps) {
  const { colorByMode, rounding } = useTheme()
  return (
    <View
      aria-hidden
      style={{
        width: size,
        height: size,
        alignItems: 'center',
        justifyContent: 'center',
        borderRadius: borderRadius ?? rounding.md,
        backgroundColor: backgroundColor ?? colorByMode('gray100', 'gray700'),
      }}
    >
      {children}
    </View>
  )
}
