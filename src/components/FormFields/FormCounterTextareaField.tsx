import { FormTextareaField, useFieldValue } from '@habitra/forms'
import type { ComponentProps } from 'react'
import { FieldLength } from './FieldLength'

interface FormCounterTextareaFieldProps extends ComponentProps<typeof FormTextareaField> {
  /** More can be typed; the gauge then says by how much it is too long, and refusing it is up to the form's schema. */
  maxLength: number
}

/** A text of several lines, with a gauge of its length. */
export function FormCounterTextareaField({ maxLength, ...props }: FormCounterTextareaFieldProps) {
  const hasText = Boolean(useFieldValue<string>(props.name))
  return (
    <FormTextareaField
      endAdornment={hasText && !props.disabled && <FieldLength name={props.name} maxLength={maxLength} />}
      {...props}
    />
  )
}
