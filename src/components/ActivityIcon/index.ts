export { ActivityIcon } from './ActivityIcon'
