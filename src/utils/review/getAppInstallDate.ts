import { deviceInfo } from '../../bridges/deviceInfo'

/** Now, where the phone can't tell: the resident then gets the full time to know the app. */
export async function getAppInstallDate() {
  try {
    const seconds = Number(await deviceInfo.getInstallTimestamp())
    const date = new Date(seconds * 1000)
    if (Number.isNaN(date.getTime())) throw new Error(`Invalid unix timestamp: ${seconds}`)
    return date
  } catch (error) {
    console.warn('Unable to get app install date', error)
    return new Date()
  }
}
