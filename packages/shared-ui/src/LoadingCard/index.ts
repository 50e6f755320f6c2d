export { LoadingCard } from './LoadingCard'
