import type { DeviceAttributeUpdate } from '@habitra/device-kit'
import { array, boolean, mixed, object, string } from 'yup'
import type { AwayModeMap } from './record'

const record = object({
  dismissedAwayModeConfigurationModal: boolean(),
  dismissedAwayModeStatusBanner: boolean(),
  dismissedFeatureHighlightFromDeviceScreen: boolean(),
  settings: array(object<DeviceAttributeUpdate>({ name: string().required(), state: string().defined() })),
})

const isMap = (value: unknown): value is AwayModeMap =>
  typeof value === 'object' &&
  value !== null &&
  Object.values(value).every((candidate) => record.isValidSync(candidate, { strict: true }))

export const awayModeSchema = mixed<AwayModeMap>(isMap).nullable().defined()
