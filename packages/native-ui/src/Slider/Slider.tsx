import {
  SliderBase as SharedSliderBase,
  SliderContainer as SharedSliderContainer,
  type SliderBaseProps,
  type SliderContainerProps,
} from '@habitra/shared-ui'

/** The slider of screens: a thin line with a white knob. */
export const SliderBase = (props: SliderBaseProps) => <SharedSliderBase look="line" {...props} />

export const SliderContainer = (props: SliderContainerProps) => <SharedSliderContainer look="line" {...props} />
