export { useUnitDevice, useUnitDevicesQuery, type UnitDevicesOptions } from './queries'
