import { Typography } from '@habitra/native-ui'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { PassSurface, texts } from './AccessPassLoading'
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
      <View style={texts}>
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
          <Typography variation={titleType} aria-level={2} style={{ flexShrink: 1, color }}>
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
