import { useSetFieldValue } from '@habitra/forms'
import { CameraField, type CameraFieldProps } from './CameraField'

interface FormCameraFieldProps extends Omit<CameraFieldProps, 'onImage'> {
  /** The form's field. It holds the picked images: a list of one, unless `options` allow more. */
  name: string
}

export function FormCameraField({ name, ...props }: FormCameraFieldProps) {
  const setImages = useSetFieldValue(name)
  return <CameraField {...props} onImage={(result) => setImages(result?.assets)} />
}
