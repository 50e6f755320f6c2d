/*
 * Ties an image upload to the formik value of its name, handing over the error without asking
 * whether the field was touched.
 */
import { useField } from 'formik'
import { useBoundImageUploadField, type BoundImageUploadFieldProps } from '../binding'
import { ImageUploadField } from '../uploads'

export function FormikImageUploadField(props: BoundImageUploadFieldProps) {
  const [{ value }, { error }, { setValue }] = useField<string | string[] | undefined>(props.name)
  // The type is only asserted here, and the promise from formik is not awaited.
  const store = (urls: unknown) => void setValue(urls as string[])
  return <ImageUploadField {...useBoundImageUploadField(props, { value, error, setValue: store })} />
}
