export { RecordBoundary, undrawable } from './RecordBoundary'
