export { AccessCodeCard } from './AccessCodeCard'
