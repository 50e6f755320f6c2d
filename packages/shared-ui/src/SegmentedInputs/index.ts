export { SegmentedField, type SegmentedFieldProps } from './SegmentedField'
export { SegmentedInput, type SegmentedInputProps } from './SegmentedInput'
export { SegmentedInputs, useSegmentedInputsActions, type SegmentedInputsActions } from './SegmentedInputs'
export { SegmentedInputSpacer } from './SegmentedInputSpacer'
