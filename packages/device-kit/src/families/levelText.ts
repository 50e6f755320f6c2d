import type { DeviceStatus } from '../utils/status'
import { getLevelEnds, type DeviceLevelKind } from './families'

type Levels = {
  status: DeviceStatus
  desiredStatus?: DeviceStatus
  /** As last read; absent when it can't be. */
  level?: number
  /** As it will be once the command is carried out. */
  normalizedLevel?: number
  /** Where a finger has the slider. */
  slidingLevel?: number
}

/** What a card says about a level: the key of its text, and the number in it if there is one. */
export function getLevelText(
  kind: DeviceLevelKind,
  { status, desiredStatus, level, normalizedLevel, slidingLevel }: Levels,
): [key: string, level?: number] {
  const { none, all } = getLevelEnds(kind)
  const shown = desiredStatus ?? status
  if (shown === 'offline' || shown === 'loading') return [shown]

  if (slidingLevel !== undefined && slidingLevel !== normalizedLevel) {
    if (slidingLevel === 0) return [none.status]
    return slidingLevel === 100 && all.status ? [all.status] : ['setTo', slidingLevel]
  }
  if (desiredStatus) return normalizedLevel === 0 ? [none.pending] : ['settingTo', normalizedLevel]
  if (level === undefined) return [status]
  return level === 0 ? [none.status] : ['setTo', level]
}
