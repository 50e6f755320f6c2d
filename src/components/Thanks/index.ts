export { Thanks } from './Thanks'
