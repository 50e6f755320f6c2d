/*
 * Ties the upload field to a form field: the value, error and setter are looked up by name, and
 * `useBoundFileUploadField` joins them with the caller's props.
 */
import { useBoundFileUploadField, type BoundFileUploadFieldProps } from '@habitra/shared-ui'
import { FileUploadField } from '../fields/uploadFields'
import { useFieldError, useFieldValue, useSetFieldValue } from '../form/accessors'

export function FormFileUploadField(props: BoundFileUploadFieldProps) {
  const value = useFieldValue<string | string[]>(props.name)
  const error = useFieldError(props.name)
  const setValue = useSetFieldValue(props.name)
  return <FileUploadField {...useBoundFileUploadField(props, { value, error, setValue })} />
}
