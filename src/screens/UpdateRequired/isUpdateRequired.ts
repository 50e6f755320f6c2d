import { settings } from '../../utils/settings'
import type { AppVersions } from '../../utils/units'

/** Whether the platform no longer serves this version of the app. A record that can't be read locks nobody out. */
export function isUpdateRequired(record?: Partial<AppVersions>) {
  const minimum = numbersOf(record?.minimum_required_version)
  const own = numbersOf(settings.appVersion)
  if (!minimum || !own) return false
  const decisive = minimum.findIndex((number, index) => number !== own[index])
  return decisive >= 0 && (minimum[decisive] ?? 0) > (own[decisive] ?? 0)
}

/** Major, minor and patch. A pre-release of a version comes before it, so its own numbers never ask for more. */
const numbersOf = (version: unknown) =>
  typeof version === 'string'
    ? /^\s*v?(0|[1-9]\d*)\.(0|[1-9]\d*)\.(0|[1-9]\d*)(?:-[\w.-]+)?(?:\+[\w.-]+)?\s*$/
        .exec(version)
        ?.slice(1)
        .map(Number)
    : undefined
