import type { DeviceRecord } from '@habitra/device-kit'
import { toOutcomeDevice, type DeviceAttributeValues } from '../../utils/deviceOutcomes'
import { DeviceOutcomePicker } from '../DeviceOutcomes'
import { PickerPage } from './PickerPage'

interface OutcomePageProps {
  prompt: string
  device: DeviceRecord
  /** What becomes of the device. */
  attributes: DeviceAttributeValues
  handleChange: (name: string, state: string) => void
  onDone: () => void
}

/** The page that sets what becomes of one device. */
export const OutcomePage = ({ device, attributes, handleChange, ...page }: OutcomePageProps) => (
  <PickerPage {...page}>
    <DeviceOutcomePicker
      deviceType={device.type}
      device={toOutcomeDevice(device, attributes)}
      value={attributes}
      onChange={handleChange}
    />
  </PickerPage>
)
