export { CameraField } from './CameraField'
export { FormCameraField } from './FormCameraField'
export { useCamera } from './useCamera'
