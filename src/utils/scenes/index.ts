export { objectToDeviceAttributes } from '../deviceEffects'
export { scenesApi, type Scene, type SceneBody, type SceneDeviceState } from './api'
