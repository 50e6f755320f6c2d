export { ResidentCard, type ResidentCardProps } from './ResidentCard'
export { ResidentCardLoading } from './ResidentCardLoading'
