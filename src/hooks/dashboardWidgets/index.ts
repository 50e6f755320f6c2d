export * from './operations'
export * from './records'
export { useUpdateWidgets } from './useUpdateWidgets'
