import { ControlField, type ControlFieldProps } from '../field/ControlField'
import { CheckboxBase, toggled, type CheckboxBaseProps } from './CheckboxBase'

export interface CheckboxProps
  extends ControlFieldProps, Pick<CheckboxBaseProps, 'ref' | 'checked' | 'onChangeChecked' | 'checkboxProps'> {}

/** A checkbox with its label. */
export const Checkbox = ({ ref, checked, onChangeChecked, checkboxProps, ...field }: CheckboxProps) => (
  <ControlField {...field} onPress={() => onChangeChecked?.(toggled(checked))}>
    {(control) => (
      <CheckboxBase
        {...control}
        ref={ref}
        checked={checked}
        onChangeChecked={onChangeChecked}
        checkboxProps={checkboxProps}
      />
    )}
  </ControlField>
)
