export { AccessCard } from './AccessCard'
export { AccessCodeCard } from './AccessCodeCard'
