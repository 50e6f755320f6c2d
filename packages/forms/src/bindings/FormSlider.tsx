import { Slider, type SliderProps } from '@habitra/shared-ui'
import { useFieldBinding, type FormFieldBinding } from './useFieldBinding'

type FormSliderProps = FormFieldBinding &
  Pick<
    SliderProps,
    'formatValue' | 'StartAdornment' | 'EndAdornment' | 'assistiveText' | 'step' | 'min' | 'max' | 'testID'
  >

/** Without a value in the form the slider stands at its lower end, and the form gets none until it is moved. */
export function FormSlider(props: FormSliderProps) {
  const { value, setValue, disabled } = useFieldBinding<number>(props)
  return <Slider {...props} disabled={disabled} value={value ?? props.min ?? 0} onValueChange={setValue} />
}
