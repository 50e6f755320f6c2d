import type { Schema } from '@cfworker/json-schema'
import { compileSchema } from '../compileSchema'
import { listOf } from '../jsonSchema'
import { singleWidgets, type SingleWidgetType, type StoredPreferences } from './types'

/** An object with these members and no others. */
const exactly = (properties: Record<string, Schema>, required = Object.keys(properties)): Schema => ({
  type: 'object',
  additionalProperties: false,
  required,
  properties,
})

const id: Schema = { type: 'number' }

/** All that a dashboard could have once before version 3. */
const firstSingleWidgets: SingleWidgetType[] = [
  'home_security',
  'scenes_list',
  'broadcast_messages',
  'service_requests',
  'rent_pay',
  'my_access',
  'access_pass',
]

const ofDevice = (type: string, data: Schema) =>
  exactly({ category: { const: 'smart_home_devices' }, type: { const: type }, data })

const widget = (version: number): Schema => ({
  oneOf: [
    ofDevice('device', version === 1 ? exactly({ id, device: { type: 'object' } }, ['id']) : exactly({ id })),
    ofDevice('ring_device', exactly({ id })),
    ...Object.values(singleWidgets)
      .filter(({ type }) => version >= 3 || firstSingleWidgets.includes(type))
      .map(({ category, type }) =>
        exactly({ category: { const: category }, type: { const: type }, data: {} }, ['category', 'type']),
      ),
  ],
})

const scene = exactly({
  category: { const: 'smart_home_devices' },
  type: { const: 'scene' },
  data: { type: 'object', required: ['id'], properties: { id } },
})

const validatorOf = (version: number) =>
  compileSchema<StoredPreferences>({
    $id: `userPreferencesV${version}`,
    title: 'UserPreferences',
    ...exactly({
      version: { type: 'number' },
      last_updated: { type: 'string', format: 'date-time' },
      dashboard: exactly({
        ...(version >= 3 && { primaryWidgets: listOf({ type: 'string' }) }),
        scenes: listOf(scene),
        widgets: listOf(widget(version)),
      }),
    }),
  })

const validateUserPreferenceV1 = validatorOf(1)
const validateUserPreferenceV2 = validatorOf(2)
const validateUserPreferenceV3 = validatorOf(3)

/** Throws when the record breaks the rules of its version; one of an unknown version is held to the latest. */
export function validateUserPreference(record: StoredPreferences) {
  if (record.version === 1) return validateUserPreferenceV1(record)
  if (record.version === 2) return validateUserPreferenceV2(record)
  return validateUserPreferenceV3(record)
}
