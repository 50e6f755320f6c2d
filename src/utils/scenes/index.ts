export { objectToDeviceAttributes } from '../deviceEffects'
export { scenesApi, type Scene, type SceneBody } from './api'
export { firstColor, getInkOn } from './colors'
