import { useFieldBinding } from '@habitra/forms'
import { CameraField, type CameraFieldProps } from './CameraField'

interface FormCameraFieldProps extends Omit<CameraFieldProps, 'onImage' | 'disabled'> {
  /** The form's field. It holds the picked images: a list of one, unless `options` allow more. */
  name: string
}

export function FormCameraField({ name, ...props }: FormCameraFieldProps) {
  const { setValue, disabled } = useFieldBinding({ name })
  return <CameraField {...props} disabled={disabled} onImage={(result) => setValue(result?.assets)} />
}
