export type { ImportedContact } from './types'
