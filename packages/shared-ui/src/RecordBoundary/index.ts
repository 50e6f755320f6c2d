export { drawEach } from './drawEach'
export { RecordBoundary, undrawable } from './RecordBoundary'
