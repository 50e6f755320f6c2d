import type { TextVariation } from '@habitra/tokens'
import { useId, type ReactNode } from 'react'
import { ControlRow } from '../field/ControlRow'
import { FieldGroup, type FieldGroupProps } from '../field/FieldGroup'
import { CheckboxBase, type CheckboxBaseProps } from './CheckboxBase'

export interface CheckboxGroupItem<Value> {
  /** A text, or a view that is drawn as it is. */
  label: ReactNode
  value: Value
}

export interface CheckboxGroupBaseProps<Value> extends FieldGroupProps {
  name?: string
  labelVariation?: TextVariation
  items: readonly CheckboxGroupItem<Value>[]
  /** What is checked. */
  value?: readonly Value[]
  onChange?: (value: Value[]) => void
  ariaRequired?: boolean
  ariaInvalid?: boolean
  disabled?: boolean
  /** Laid over what the group tells every box. */
  checkboxProps?: Partial<CheckboxBaseProps>
}

const toggleItem = <Value,>(item: Value, value: readonly Value[] = []) =>
  value.includes(item) ? value.filter((checked) => checked !== item) : [...value, item]

export function CheckboxGroupBase<Value>({
  name,
  labelVariation,
  items,
  value,
  onChange,
  ariaRequired,
  ariaInvalid,
  disabled,
  checkboxProps,
  ...group
}: CheckboxGroupBaseProps<Value>) {
  const ownId = useId()
  const id = name ?? ownId
  return (
    <FieldGroup {...group} id={`${id}-group`}>
      {items.map((item, index) => {
        const box = `checkbox-item-${id}-${String(item.value)}`
        const toggle = () => onChange?.(toggleItem(item.value, value))
        return (
          <ControlRow
            key={index}
            label={item.label}
            labelVariation={labelVariation}
            labelID={`${box}Label`}
            disabled={disabled}
            isInvalid={ariaInvalid}
            onPress={toggle}
          >
            <CheckboxBase
              name={box}
              aria-label={typeof item.label === 'string' ? item.label : undefined}
              checked={value?.includes(item.value) ?? false}
              onChangeChecked={toggle}
              disabled={disabled}
              ariaRequired={ariaRequired}
              ariaInvalid={ariaInvalid}
              {...checkboxProps}
            />
          </ControlRow>
        )
      })}
    </FieldGroup>
  )
}
