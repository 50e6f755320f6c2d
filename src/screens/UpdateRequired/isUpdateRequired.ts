import lt from 'semver/functions/lt'
import valid from 'semver/functions/valid'
import { settings } from '../../utils/settings'
import type { AppVersions } from '../../utils/units'

/** Whether the platform no longer serves this version of the app. Nobody is locked out by a record that can't be read. */
export function isUpdateRequired(record?: Partial<AppVersions>) {
  const minimum = valid(record?.minimum_required_version)
  return minimum !== null && lt(settings.appVersion, minimum)
}
