export { ExecuteScene } from './ExecuteScene'
