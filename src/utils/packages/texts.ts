import { isTime } from '../dates'
import { localeStrings } from './strings'
import type { PackageRecord } from './types'

type TextKey = Exclude<keyof typeof localeStrings, 'formatString'>

/** A value that has no text of its own stands for itself. */
const textOf = (keys: Partial<Record<string, TextKey>>, value: string) => {
  const key = Object.hasOwn(keys, value) ? keys[value] : undefined
  return key ? localeStrings[key] : value
}

const kinds: Record<string, TextKey> = {
  'handheld-box': 'handheld_box',
  'large-box': 'large_box',
  bag: 'bag',
  envelope: 'envelope',
  tube: 'tube',
  'dry-cleaning': 'dry_cleaning',
  flowers: 'flowers',
  food: 'food',
  other: 'other',
}

export const formatPackageText = (subType: string) => textOf(kinds, subType)

/** The kind of package inside a sentence: "a Bag". */
export const getPackagesActivityFeedEntryText = (subType: string) =>
  textOf(
    {
      ...kinds,
      'handheld-box': 'packages_activity_handheld_box',
      'large-box': 'packages_activity_large_box',
      bag: 'packages_activity_bag',
      envelope: 'packages_activity_envelope',
      tube: 'packages_activity_tube',
      other: 'packages_activity_other',
    },
    subType,
  )

const carriers: Record<string, string> = { ups: 'UPS', usps: 'USPS', dhl: 'DHL', amazon: 'Amazon', fedex: 'FedEx' }

export const formatCarrierText = (carrier: string | null) =>
  (carrier && Object.hasOwn(carriers, carrier) && carriers[carrier]) || localeStrings.other

export const formatPackageCondition = (condition: string | null) =>
  condition &&
  textOf(
    {
      good: 'good',
      'damaged-packaging': 'damaged_packaging',
      'partially-open': 'partially_open',
      'water-damage': 'water_damage',
    },
    condition,
  )

/** With the day on which it came or was picked up, where that can be read. */
export function getStatusText(
  { created_at, completed_at }: Pick<PackageRecord, 'created_at' | 'completed_at'>,
  formatDay: (time: string) => string,
) {
  const time = completed_at ?? created_at
  const status = completed_at ? localeStrings.picked_up : localeStrings.received
  return isTime(time) ? `${status} ${formatDay(time)}` : status
}
export const getChipText = (pickedUp: boolean) => (pickedUp ? localeStrings.picked_up : localeStrings.ready)

type PickedUp = Pick<PackageRecord, 'completed_at'>

/** Those that wait, or with `history` those that have been picked up. */
export const getFilteredPackageList = <Package extends PickedUp>(packages: readonly Package[], history = false) =>
  packages.filter(({ completed_at }) => Boolean(completed_at) === history)

export const getHistoryCount = (packages: readonly PickedUp[]) => getFilteredPackageList(packages, true).length
