export { useAccessoryView, useFieldManager, useFieldProps } from './useFieldManager'
