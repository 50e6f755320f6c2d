/*
 * Fills the camera's menu with a header of name and battery level, and with the dashboard options
 * for this camera's widget.
 */
import { getDashboardRingDeviceWidget } from '../../hooks/dashboardWidgets'
import type { RingDevice } from '../../utils/ring'
import { useDashboardOptions } from '../DashboardWidgets'
import type { LateMenuState } from '../DeviceCards'
import { Menu, MenuHeader } from '../Menu'
import { ringDeviceBatteryLevel, ringDeviceTitle } from './status'

/** What a resident can do with a camera beside watching. */
export const RingDeviceMenu = ({ device, ...state }: LateMenuState & { device: RingDevice }) => (
  <Menu {...state} {...useRingDeviceMenu(device)} />
)

/**
 * The result is spread after the late menu's state, so its header and options win over props of
 * the same name.
 */
function useRingDeviceMenu(device: RingDevice) {
  const getDashboardOptions = useDashboardOptions()
  return {
    header: <MenuHeader name={ringDeviceTitle(device) ?? ''} batteryLevel={ringDeviceBatteryLevel(device)} />,
    options: getDashboardOptions(getDashboardRingDeviceWidget(device.id)),
  }
}
