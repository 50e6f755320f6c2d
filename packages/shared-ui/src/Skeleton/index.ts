export { AnimatedPlaceholder } from './AnimatedPlaceholder'
export { Skeleton } from './Skeleton'
export { TextLoading } from './TextLoading'
export { WhileLoading } from './WhileLoading'
