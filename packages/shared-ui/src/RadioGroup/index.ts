export { LargeRadioCard, type LargeRadioCardProps } from './LargeRadioCard'
export { RadioGroup, type RadioGroupProps } from './RadioGroup'
export { RadioGroupBase, type RadioGroupBaseProps, type RadioGroupItem } from './RadioGroupBase'
export { SmallRadioCard, type SmallRadioCardProps } from './SmallRadioCard'
