/*
 * Ties an upload field to the formik value of the same name. The error is handed over whether or
 * not the field was touched.
 */
import { useField } from 'formik'
import { useBoundFileUploadField, type BoundFileUploadFieldProps } from '../binding'
import { FileUploadField } from '../uploads'

export function FormikFileUploadField(props: BoundFileUploadFieldProps) {
  const [{ value }, { error }, { setValue }] = useField<string | string[] | undefined>(props.name)
  // The cast checks nothing at run time; `void` drops the promise that formik returns.
  const store = (urls: unknown) => void setValue(urls as string[])
  return <FileUploadField {...useBoundFileUploadField(props, { value, error, setValue: store })} />
}
