export type { DeviceBadgeProps } from './components/badge/DeviceBadgeContainer'
export {
  DeviceCardAction,
  DeviceCardActions,
  DeviceCardActionWithIcon,
  DeviceCardActionWithText,
  type DeviceActionItem,
} from './components/card/DeviceCardActions'
export { DeviceCardBase } from './components/card/DeviceCardBase'
export { DeviceCardDetails } from './components/card/DeviceCardDetails'
export { DeviceCardLoading } from './components/card/DeviceCardLoading'
export {
  DeviceCardSubtext,
  deviceCardSubtextSizeMap,
  DeviceCardSubtitle,
  DeviceCardTitle,
  deviceCardTitleSizeMap,
} from './components/card/DeviceCardTexts'
export { DeviceActions, DeviceActionWithIcon, DeviceActionWithText } from './components/detail/DeviceActions'
export { DeviceLoading } from './components/detail/DeviceLoading'
export { DeviceBadgeBatteryLevel } from './components/pictures/battery'
export { DeviceConfig, type DeviceMenuBuilder } from './config/DeviceConfig'
export { deviceLabels, thermostatActionLabelMap, type DeviceLabels, type DeviceOfflineLabels } from './config/labels'
export type { DeviceCardSize, DeviceStateOptions } from './config/options'
export { DeviceCard } from './families/DeviceCard'
export * from './entities'
export * from './families/badges'
export {
  deviceCardBadgeSizes,
  DeviceFamilyCard,
  DeviceStateCard,
  type DeviceCardProps,
  type DeviceCardSlots,
} from './families/DeviceFamilyCard'
export { DeviceFamilyBadge, DeviceFamilyBadgeStatic } from './families/DeviceFamilyBadge'
export { DeviceKindCard } from './families/DeviceKindCard'
export * from './families/dimmer'
export { deviceFamilies, isDeviceLevelKind, type DeviceFamilyKind, type DeviceLevelKind } from './families/families'
export * from './families/flowSensor'
export * from './families/garageDoor'
export * from './families/lock'
export * from './families/sensors'
export * from './families/shades'
export * from './families/switch'
export { sendWaitingCommands, type DeviceCommand, type DeviceMutate } from './hooks/deviceMachine'
export { transformUpdate } from './hooks/desiredAttributes'
export { useDeviceQuery } from './hooks/useDeviceQuery'
export { useDeviceAttributeMutation, useDeviceState } from './hooks/useDeviceState'
export * from './utils/attributes'
export * from './utils/commands'
export {
  deviceToSensorType,
  findDeviceType,
  getDeviceType,
  toDeviceKind,
  type ByDeviceType,
  type DeviceSensorType,
  type DeviceType,
  type DeviceUIType,
} from './utils/deviceType'
export type * from './utils/records'
export * from './utils/status'
