export { AddPassButton } from './AddPassButton'
export { ViewPassButton } from './ViewPassButton'
