import { getDeviceAttribute, type DeviceRecord } from '@habitra/device-kit'
import { useEffect, useRef, useState } from 'react'
import { useDeviceMutation } from '../../components/DeviceCards'
import { useErrorBanner, useMessageBanner, useSuccessBanner } from '../../utils/banners'
import { device as deviceStrings } from '../../utils/strings'
import { localeStrings } from './strings'

/** A thermostat has this long to do what it is told. */
const LIMIT = 15_000

/** Done is what the thermostat itself reports: the platform's reply says only that it was told. */
export function useEmergencyHeatSwitch(device: DeviceRecord) {
  const isOn = getDeviceAttribute('mode', device.attributes) === 'emergency_heat'
  const [wish, setWish] = useState<boolean>()
  const { mutateAsync } = useDeviceMutation(device.id)
  const showSuccess = useSuccessBanner()
  const showMessage = useMessageBanner()
  const showError = useErrorBanner()

  const tell = useRef<(outcome: 'done' | 'late') => void>(undefined)
  useEffect(() => {
    tell.current = (outcome) => {
      const { emergency_heat_enabled, emergency_heat_disabled } = localeStrings
      if (outcome === 'done') showSuccess(isOn ? emergency_heat_enabled : emergency_heat_disabled)
      else showMessage({ color: 'warning', text: deviceStrings.localeStrings.device_timeout_message })
      setWish(undefined)
    }
  })
  useEffect(() => {
    if (wish === undefined) return
    if (wish === isOn) return tell.current?.('done')
    const timer = setTimeout(() => tell.current?.('late'), LIMIT)
    return () => clearTimeout(timer)
  }, [wish, isOn])

  const onValueChange = async (on: boolean) => {
    // Without emergency heat it goes on heating, whatever it did before.
    const attributes = [{ name: 'mode', state: on ? 'emergency_heat' : 'heat' }]
    setWish(on)
    try {
      await mutateAsync({ attributes })
    } catch {
      setWish(undefined)
      showError()
    }
  }
  return { value: wish ?? isOn, disabled: wish !== undefined, onValueChange }
}
