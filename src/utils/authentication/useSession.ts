/*
 * Joins the auth state with the unit and app version queries; `sessionLoading` waits for launch
 * and the unit, not for the versions.
 */
import { useAppVersions, useUnitInfo } from '../units'
import { useAuthState } from './hooks'

export function useSession() {
  const state = useAuthState()
  const { data: unit, isLoading, isError } = useUnitInfo()
  const { data: appVersions } = useAppVersions()
  return {
    sessionLoading: state === 'INITIALIZING' || isLoading,
    error: isError,
    authenticated: state === 'AUTHENTICATED',
    unitId: unit?.unitId,
    hubId: unit?.hubId,
    appVersions,
  }
}
