export { useBackLayer, useBrowserBack } from './browserBack'
