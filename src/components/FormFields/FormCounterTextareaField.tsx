import { FormTextareaField, useFieldValue } from '@habitra/forms'
import { CharacterCount } from '@habitra/native-ui'
import type { ComponentProps } from 'react'

interface FormCounterTextareaFieldProps extends ComponentProps<typeof FormTextareaField> {
  /** More can be typed; the gauge then says by how much it is too long, and refusing it is up to the form's schema. */
  maxLength: number
}

/** A text of several lines, with a gauge of its length. */
export function FormCounterTextareaField({ maxLength, ...props }: FormCounterTextareaFieldProps) {
  const length = useFieldValue<string>(props.name)?.length ?? 0
  return (
    <FormTextareaField
      endAdornment={length > 0 && !props.disabled && <CharacterCount currentCount={length} maxCount={maxLength} />}
      {...props}
    />
  )
}
