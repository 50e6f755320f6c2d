export * from './aliases'
export * from './componentAliases'
export * from './palette'
export * from './types'
