export { Chip, type ChipProps, type ChipSize } from './Chip'
export {
  getBackgroundColor,
  getBadgeBackgroundColor,
  getBadgeContentColor,
  getBorderColor,
  getChipColors,
  getIconColor,
  getRemovableColor,
  getTextColor,
  type ChipColor,
  type ChipVariation,
} from './chipColors'
