/*
 * Ties the image upload field to one value of the form. Value, error and a wrapped setter go
 * through useBoundImageUploadField, whose result is drawn.
 */
import { useBoundImageUploadField, type BoundImageUploadFieldProps } from '@habitra/shared-ui'
import { ImageUploadField } from '../fields/uploadFields'
import { useFieldError, useFieldValue, useSetFieldValue } from '../form/accessors'

/** With `multiple` the form keeps a list of addresses, otherwise the one. */
export function FormImageUploadField(props: BoundImageUploadFieldProps) {
  const value = useFieldValue<string | string[]>(props.name)
  const error = useFieldError(props.name)
  const store = useSetFieldValue(props.name)
  // Without `multiple` a list is cut to its first address: ['a', 'b'] is stored as 'a', an empty
  // list as undefined.
  const setValue = (urls: unknown) => store(props.multiple || !Array.isArray(urls) ? urls : urls[0])
  return <ImageUploadField {...useBoundImageUploadField(props, { value, error, setValue })} />
}
