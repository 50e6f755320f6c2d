export { objectToDeviceAttributes } from '../deviceEffects'
export { scenesApi, type Scene, type SceneBody, type ScenePlay } from './api'
export { firstColor, getInkOn } from './colors'
