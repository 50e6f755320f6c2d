import { useMenu } from '@habitra/hooks'
import {
  type Pressable,
  useContextSelector,
  useKitTexts,
  useProviderStore,
  type StoreContextValue,
} from '@habitra/shared-ui'
import { createContext, type ComponentProps, type ComponentType, type PropsWithChildren, type ReactNode } from 'react'
import type { DeviceCommand, DeviceMessaging } from '../hooks/deviceMachine'
import { useDeviceUIType, type DeviceUIType } from '../utils/deviceType'
import { mergeDefined } from '../utils/mergeDefined'
import type { DeviceRecord } from '../utils/records'
import { deviceLabels, type DeviceLabelsByKind } from './labels'
import type { DeviceCardSize, DeviceStateOptions } from './options'

export type DeviceDisplayConfig = {
  /** How temperatures are shown; devices always carry degrees Fahrenheit. */
  temperatureScale: 'fahrenheit' | 'celsius'
  labels: DeviceLabelsByKind
  /** Above these a repeater raises its alert. */
  maxTemperatureAllowed?: number
  maxHumidityAllowed?: number
}

type StateOptionsByKind = Partial<Record<DeviceUIType, DeviceStateOptions>>

type DeviceMenuOption = { label: string; StartAdornment?: ComponentType<{ color: string }>; onPress?: () => void }

type DeviceMenuContent = { header?: ReactNode; options?: DeviceMenuOption[]; footer?: ReactNode }

/** Builds the menu of one device; `onClose` closes it, `uiElement` is the screen's name in analytics. */
export type DeviceMenuBuilder = (
  device: DeviceRecord,
  menu: { onClose: () => void; uiElement?: string },
) => DeviceMenuContent

type ButtonProps = ComponentProps<typeof Pressable> & { onToggle?: () => void }
type MenuProps = ReturnType<typeof useMenu>['menuProps']

export type DeviceMenuProps = { buttonProps?: Partial<ButtonProps>; menuProps?: Partial<MenuProps> }

type DeviceConfigValue = DeviceMessaging & {
  isConfigLoaded?: boolean
  /** False while the records may be long out of date: the cards take commands, but claim no state until the next one. */
  areReadingsCurrent: boolean
  size: DeviceCardSize
  /** The screen's name in analytics. */
  uiElement?: string
  config: DeviceDisplayConfig
  deviceStateOptions: StateOptionsByKind
  /** Kinds without one have no menu. */
  deviceMenu: Partial<Record<DeviceUIType, DeviceMenuBuilder>>
  /** Draws an open menu. */
  renderMenu?: (menu: DeviceMenuContent & Pick<MenuProps, 'visible' | 'onClose'>) => ReactNode
  deviceMenuProps?: DeviceMenuProps
  onMutate?: (command: DeviceCommand) => void
}

type ProviderProps = PropsWithChildren<Partial<Omit<DeviceConfigValue, 'config'>>> & {
  config?: Partial<DeviceDisplayConfig>
}

const DeviceConfigContext = createContext<StoreContextValue<DeviceConfigValue> | undefined>(undefined)

const displayDefaults: DeviceDisplayConfig = { temperatureScale: 'fahrenheit', labels: deviceLabels }
const stateOptionDefaults: StateOptionsByKind = {
  thermostat: { debounceMutation: 500, timeout: 5000, isBadgeStatic: false },
}

/** Everything that the cards below get from the app. Only the nearest provider counts. */
function Provider({
  children,
  areReadingsCurrent = true,
  size = 'small',
  config,
  deviceStateOptions,
  deviceMenu = {},
  ...callbacks
}: ProviderProps) {
  const { value } = useProviderStore<DeviceConfigValue>({
    ...callbacks,
    areReadingsCurrent,
    size,
    config: { ...displayDefaults, ...config },
    deviceStateOptions: { ...stateOptionDefaults, ...deviceStateOptions },
    deviceMenu,
  })
  return <DeviceConfigContext value={value}>{children}</DeviceConfigContext>
}

const useSelector = <Slice,>(selector: (value: DeviceConfigValue) => Slice) =>
  useContextSelector(DeviceConfigContext, selector)

const useIsConfigLoaded = () => useSelector((value) => value.isConfigLoaded)
const useAreReadingsCurrent = () => useSelector((value) => value.areReadingsCurrent)
const useConfig = () => useSelector((value) => value.config)
const useLabels = () => useSelector((value) => value.config.labels)
const useUiElement = () => useSelector((value) => value.uiElement)
const useRenderMenu = () => useSelector((value) => value.renderMenu)
const useOnMutate = () => useSelector((value) => value.onMutate)

const useDeviceMessaging = (): DeviceMessaging =>
  useSelector(({ onMessage, onScheduleMessage, onCancelMessage, getDevice }) => ({
    onMessage,
    onScheduleMessage,
    onCancelMessage,
    getDevice,
  }))

function useCardSize(size?: DeviceCardSize | null) {
  const configured = useSelector((value) => value.size)
  return size ?? configured
}

/** The options of this device if there are any, as they are; else those of its kind. */
function useDeviceStateOptions({
  device,
  deviceStateOptions,
}: {
  device: DeviceRecord
  deviceStateOptions?: DeviceStateOptions | null
}) {
  const kind = useDeviceUIType(device)
  const configured = useSelector((value) => value.deviceStateOptions[kind])
  return deviceStateOptions ?? configured
}

/** The device's menu with the wiring of its button, or nothing for a device without one. */
function useDeviceMenu({
  device,
  deviceMenu,
  deviceMenuProps,
}: {
  device: DeviceRecord
  deviceMenu?: DeviceMenuBuilder
  deviceMenuProps?: DeviceMenuProps
}) {
  const menu = useMenu()
  const { menuOf } = useKitTexts()
  const kind = useDeviceUIType(device)
  const configured = useSelector((value) => ({ build: value.deviceMenu[kind], props: value.deviceMenuProps }))
  const uiElement = useUiElement()
  const build = deviceMenu ?? configured.build
  if (!build) return undefined

  const menuProps = { ...menu.menuProps, ...mergeDefined(configured.props?.menuProps, deviceMenuProps?.menuProps) }
  const buttonProps = {
    ...menu.buttonProps,
    'aria-label': menuOf(device.name),
    ...mergeDefined(configured.props?.buttonProps, deviceMenuProps?.buttonProps),
  }
  return {
    deviceMenu: build(device, { onClose: menuProps.onClose, uiElement }),
    deviceMenuProps: { buttonProps, menuProps },
  }
}

export const DeviceConfig = {
  Provider,
  useIsConfigLoaded,
  useAreReadingsCurrent,
  useConfig,
  useCardSize,
  useDeviceStateOptions,
  useDeviceMenu,
  useRenderMenu,
  useUiElement,
  useDeviceMessaging,
  useOnMutate,
  useLabels,
}

/** The menu of one device, as its card takes it. */
export type DeviceMenu = NonNullable<ReturnType<typeof useDeviceMenu>>
