import { bindSlider, Slider, type BoundSliderProps } from '@habitra/shared-ui'
import { useFieldBinding } from './useFieldBinding'

export const FormSlider = (props: BoundSliderProps) => <Slider {...bindSlider(props, useFieldBinding<number>(props))} />
