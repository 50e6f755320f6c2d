export { CreateSceneStack } from './CreateSceneStack'
