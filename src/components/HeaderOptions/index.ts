export { BackButton } from './BackButton'
export { HeaderBack } from './HeaderBack'
export { HeaderButton, type HeaderButtonProps } from './HeaderButton'
export { returnToCommunity, useCloseToCommunity } from './useCloseToCommunity'
export {
  useHeaderLeft,
  useHeaderLeftBack,
  useHeaderLeftButton,
  useHeaderOptions,
  useHeaderRight,
  useHeaderRightButton,
  useHeaderTitle,
} from './useHeaderOptions'
