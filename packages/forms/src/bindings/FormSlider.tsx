/*
 * Ties a slider to one number of the form; bindSlider merges the binding with the few slider
 * properties that a caller may set.
 */
import { bindSlider } from '@habitra/shared-ui'
import { Slider, type SliderProps } from '../fields/Slider'
import { useFieldBinding, type FormFieldBinding } from './useFieldBinding'

type FormSliderProps = FormFieldBinding &
  Pick<
    SliderProps,
    'formatValue' | 'StartAdornment' | 'EndAdornment' | 'assistiveText' | 'step' | 'min' | 'max' | 'testID'
  >

export const FormSlider = (props: FormSliderProps) => <Slider {...bindSlider(props, useFieldBinding<number>(props))} />
