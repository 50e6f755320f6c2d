/* eslint-disable import/export -- What has a form of its own for phones takes the place of the shared one. */
export * from '@habitra/shared-ui'
export { ActionSheet, ActionSheetProvider } from './ActionSheet'
export * from './Dialog'
export { Picker, type PickerHandle, type PickerOption, type PickerProps } from './Picker'
export { PlatformProvider } from './PlatformProvider'
export { SliderBase, SliderContainer } from './Slider'
export { StatusBannerProvider } from './StatusBanner'
