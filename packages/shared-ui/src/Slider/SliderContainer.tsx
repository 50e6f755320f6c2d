import type { ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { SliderLookContext, useSliderLook, type SliderLook } from './looks'

export const EndCapStyle = { None: 'none', Round: 'round' } as const

export interface SliderContainerProps {
  look?: SliderLook
  children?: ReactNode
  disabled?: boolean
  /** Colours of the channel and of the filled part of the track. */
  track?: string
  fill?: string
  /** The channel's round ends, under the half of the handle that stands out over the track. */
  endCaps?: (typeof EndCapStyle)[keyof typeof EndCapStyle]
  style?: StyleProp<ViewStyle>
}

/** The frame of a slider: everything else stands in it. */
export const SliderContainer = ({ look = 'channel', ...props }: SliderContainerProps) => (
  <SliderLookContext value={look}>{look === 'line' ? <Line {...props} /> : <Channel {...props} />}</SliderLookContext>
)

const Line = ({ children, style }: SliderContainerProps) => (
  <View style={[{ height: 64, flexGrow: 1, maxWidth: '100%', justifyContent: 'center' }, style]}>{children}</View>
)

function Channel({ children, disabled, track, fill, endCaps = EndCapStyle.Round, style }: SliderContainerProps) {
  const { trackColor, rangeColor } = useSliderLook(disabled)
  const isRound = endCaps === EndCapStyle.Round
  return (
    <View style={[{ flexGrow: 1 }, style]}>
      <View
        style={{
          justifyContent: 'center',
          borderRadius: 50,
          backgroundColor: track ?? trackColor,
          paddingHorizontal: isRound ? 12 : 0,
        }}
      >
        {isRound && (
          <>
            <View style={[cap, { left: 2, borderRadius: 10, backgroundColor: fill ?? rangeColor }]} />
            <View style={[cap, { right: 2, borderRadius: 10, backgroundColor: trackColor }]} />
          </>
        )}
        {children}
      </View>
    </View>
  )
}

const cap = { position: 'absolute', width: 20, height: 20 } as const
