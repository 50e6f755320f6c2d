import { useRepeatedReads } from '../hooks/useRepeatedReads'
import { useTimedOut } from '../hooks/useTimedOut'
import { useProfileQuery } from '../hooks/profile'

/** Milliseconds that a profile which can't be read may keep the resident from the lock. */
const PROFILE_PATIENCE = 10_000

/** The home opens without a name, too; the profile is read until it is there. */
export function useIsProfileAwaited() {
  const { data: profile, isFetched } = useProfileQuery()
  const isLate = useTimedOut(!profile, PROFILE_PATIENCE)
  const isGivenUp = !profile && (isFetched || isLate)
  useRepeatedReads(isGivenUp)
  return !profile && !isGivenUp
}
