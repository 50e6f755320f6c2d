export { LetterSpacing, type LetterSpacingProps } from './LetterSpacing'
