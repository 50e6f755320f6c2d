/*
 * Checks the away modes of all units record by record, dropping those of the wrong shape; null,
 * for no unit set up, passes unchanged.
 */
import type { DeviceAttributeUpdate } from '@habitra/device-kit'
import { array, boolean, mixed, object, string } from 'yup'
import type { AwayModeMap } from './record'

/**
 * No field is required, so an empty record is valid; a setting needs a name, but its state may be
 * empty.
 */
const record = object({
  dismissedAwayModeConfigurationModal: boolean(),
  dismissedAwayModeStatusBanner: boolean(),
  dismissedFeatureHighlightFromDeviceScreen: boolean(),
  settings: array(object<DeviceAttributeUpdate>({ name: string().required(), state: string().defined() })),
})

const isMap = (value: unknown): value is AwayModeMap =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

/** One record that can't be read costs the other units nothing. */
const keepReadable = (map: AwayModeMap | null): AwayModeMap | null =>
  map && Object.fromEntries(Object.entries(map).filter(([, entry]) => record.isValidSync(entry, { strict: true })))

export const awayModeSchema = mixed<AwayModeMap>(isMap).transform(keepReadable).nullable().defined()
