export { default } from './SabbathMode'
