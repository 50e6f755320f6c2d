import { bluetoothPermissions, permissions, type PermissionStatus } from '../../bridges/permissions'
import { localeStrings } from './strings'

/** One answer for all that opening a door takes: "granted", or the last status that stands in the way. */
export async function accessPassPermissions(action: 'check' | 'request') {
  const ask = action === 'check' ? permissions.checkAll : permissions.requestAll
  return multipleReportAnyFailing(await ask(bluetoothPermissions))
}

const multipleReportAnyFailing = (statuses: PermissionStatus[]) =>
  statuses.findLast((status) => status !== 'granted') ?? 'granted'

/** What the phone's settings call the permissions, put into a sentence. */
export function withPermissionNames(sentence: string, [permission] = bluetoothPermissions) {
  const { location_permission, precise_location_nearby_device } = localeStrings
  const isOlderAndroid = permission === 'android.permission.ACCESS_FINE_LOCATION'
  const names = isOlderAndroid ? location_permission : precise_location_nearby_device
  return sentence.replace('{0}', permission === 'ios.permission.BLUETOOTH' ? 'bluetooth permissions' : names)
}
