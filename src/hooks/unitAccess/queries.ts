import { extendResult, useQueryRefresh } from '@habitra/hooks'
import { useIsFocused } from '@react-navigation/native'
import { useQuery, useQueryClient, type QueryClient, type UseQueryOptions } from '@tanstack/react-query'
import { useErrorBanner, useFormErrorBanner } from '../../utils/banners'
import { reasonsOf, statusOf, type ReadOptions } from '../../utils/http'
import { isSent } from '../../utils/readableRecords'
import { createSharedSending } from '../../utils/sharedSending'
import { writeSurely } from '../../utils/sureWrites'
import { briefly } from '../../utils/timeLimit'
import {
  accessStrings,
  unitAccessApi,
  type DeliveryCode,
  type LockCodeStatus,
  type UnitAccess,
} from '../../utils/unitAccess'
import { useUnitId } from '../../utils/units'
import { useReadFailure } from '../useReadFailure'
import { useSureCreation } from '../useSureCreation'
import { useToldMutation } from '../useToldMutation'
import { findLock } from './findLock'
import { comparePins, getPinInterval } from './pinFollowing'

export const getUnitAccessQueryKey = (unitId: number | undefined) => ['unitAccess.persist', unitId] as const
export const getAccessCodeQueryKey = () => ['access-code'] as const
export const getAccessCodesQueryKey = (id: number) => ['access-codes', id] as const
export const getBuildingAccessCodesQueryKey = () => ['building-access-codes'] as const

type UnitAccessOptions<Data> = Omit<UseQueryOptions<UnitAccess, Error, Data>, 'queryKey' | 'queryFn'>

/** Who can open the doors of the current unit. A failure that the platform reports shows a banner. */
export function useUnitAccessQuery<Data = UnitAccess>(options?: UnitAccessOptions<Data>) {
  const unitId = useUnitId()
  const { showError } = useErrorBanner('unit-access')
  const query = useQuery({
    queryKey: getUnitAccessQueryKey(unitId),
    queryFn: async (context) => {
      const read = await readUnitAccess(unitId, { signal: context.signal })
      const held = context.client.getQueryData<UnitAccess>(getUnitAccessQueryKey(unitId))
      const access = withHeldKeys(read, held)
      comparePins(held, access)
      return access
    },
    enabled: Boolean(unitId),
    refetchInterval: ({ state }) => getPinInterval(state.data),
    // Not `isFetching`, which changes twice with every read.
    notifyOnChangeProps: ['data', 'error', 'status', 'isFetched', 'isLoading'],
    ...options,
  })
  useReadFailure(query.error, (error) => {
    if (statusOf(error) === undefined || !outage.isNews(unitId)) return undefined
    console.warn('useUnitAccessQuery', error)
    return showError(accessStrings.error_loading_unit_details)
  })
  const { refreshing, onRefresh } = useQueryRefresh(query)
  const refresh = () => {
    outage.end()
    return onRefresh()
  }
  return extendResult(query, { refreshing, onRefresh: refresh })
}

/** `useUnitAccessQuery`, read again every 10 seconds while the screen is in front: another phone may change a shown code. */
export const useFollowedUnitAccessQuery = () => useUnitAccessQuery({ refetchInterval: useIsFocused() && 10_000 })

/** When the resident's own keys can't be read, the last known keys stay: they still open the door. */
const withHeldKeys = (read: UnitAccess, held: UnitAccess | undefined): UnitAccess =>
  read.resident.isUnreadable && held ? { ...read, resident: held.resident } : read

/**
 * The access is read every few seconds, but a failure is reported only once for each unit. After a read that succeeds, or when
 * the resident refreshes the screen, the next failure is reported again.
 */
const outage = {
  told: new Set<number | undefined>(),
  isNews(unitId: number | undefined) {
    const isNews = !this.told.has(unitId)
    this.told.add(unitId)
    return isNews
  },
  end() {
    this.told.clear()
  },
}

async function readUnitAccess(unitId: number | undefined, options: ReadOptions) {
  const [access, { filterInvalidResidentMobileAccess }] = await Promise.all([
    unitAccessApi.getUnitAccess(unitId, options),
    // Loaded on demand, which keeps the schema library out of the first script.
    import('../../utils/unitAccess/filterInvalidResidentMobileAccess'),
  ])
  outage.end()
  return filterInvalidResidentMobileAccess(access)
}

export function useInvalidateUnitAccess() {
  const client = useQueryClient()
  return (unitId: number | undefined) => client.invalidateQueries({ queryKey: getUnitAccessQueryKey(unitId) })
}

/** One request at a time for each unit: a second code that nobody needs couldn't be deleted. */
const createCodeOnce = createSharedSending<number | undefined, DeliveryCode>()

/** Makes a delivery code for the given unit. A failure shows a banner with the platform's reason until the screen closes. */
export function useCreateCommunityAccessCodeMutation() {
  const client = useQueryClient()
  const invalidateUnitAccess = useInvalidateUnitAccess()
  const createSurely = useSureCreation<DeliveryCode>()
  const subject = 'delivery-code'
  useFormErrorBanner(subject)
  return useToldMutation({
    subject,
    mutationFn: (unitId: number | undefined) => {
      const getCodes = ({ delivery = [] }: UnitAccess) => delivery
      const held = client.getQueryData<UnitAccess>(getUnitAccessQueryKey(unitId))
      const readAll = async () => getCodes(await unitAccessApi.getUnitAccess(unitId))
      const create = () => unitAccessApi.createCommunityGuestAccessCode(unitId)
      const creation = {
        create,
        // A code that an earlier try has made, though its reply got lost, is as good as a new code.
        update: async (id: number) => (await readAll()).find((code) => code.id === id) ?? create(),
        name: undefined, // Delivery codes have no name: any code that wasn't there before counts as the created one.
        known: held && getCodes(held),
        readAll,
      }
      return createCodeOnce(unitId, () => createSurely(creation))
    },
    onSuccess: ({ id }, unitId) => {
      void client.invalidateQueries({ queryKey: getBuildingAccessCodesQueryKey() })
      void client.invalidateQueries({ queryKey: getAccessCodesQueryKey(id) })
      void invalidateUnitAccess(unitId)
    },
    failed: (error) =>
      accessStrings.failed_create_delivery_code + (reasonsOf(error)[0] || accessStrings.unknown_error_occurred),
  })
}

/** The fields of an access entry that its deletion needs. */
interface DeletedAccess {
  id: number
  guestId?: number
  /** The lock that holds a code; -1 for none. */
  deviceId?: number
  /** Set for mobile credentials. */
  credentialType?: string
  locations?: readonly string[]
}

interface Deletion {
  accessItems: readonly DeletedAccess[]
}

interface Home {
  unitId?: number
  hubId?: number
}

/** Takes a guest's codes and passes away; what is already gone counts as deleted. A failure shows a banner. */
export function useDeleteAccessCodeMutation({ unitId, hubId }: Home) {
  const client = useQueryClient()
  const invalidateUnitAccess = useInvalidateUnitAccess()
  return useToldMutation({
    subject: 'access-deletion',
    mutationFn: async ({ accessItems }: Deletion) => {
      const isDone = async () => (await isRevoked(unitId, accessItems)) || undefined
      try {
        await writeSurely({ write: () => revoke(client, { unitId, hubId, accessItems }), read: isDone })
      } catch (error) {
        // "Not found" can also mean a hub or lock that was replaced, and the guest may still have access.
        if (!isGone(error) || !(await briefly(isDone()))) throw error
      }
    },
    // Also after a failure, since some of the codes may have been deleted.
    onSettled: () => void invalidateUnitAccess(unitId),
    name: 'useDeleteAccessCodeMutation',
    failed: accessStrings.failed_delete_access_code,
  })
}

async function revoke(client: QueryClient, { unitId, hubId, accessItems }: Home & Deletion) {
  const codes = accessItems.filter((item) => !isCredential(item))
  // A single request deletes all of the guest's access that isn't a code on a lock of the unit.
  const credential = accessItems.find(isCredential)
  const requests = codes.map(async ({ id, deviceId }) =>
    unitAccessApi.deleteAccessCode(hubId, await findLock(client, unitId, deviceId), id),
  )
  if (credential) requests.push(unitAccessApi.deleteAccessCredential(unitId, credential.guestId))
  const results = await Promise.allSettled(requests)
  const failures = results.flatMap((result) => (result.status === 'rejected' ? [result.reason] : []))
  if (failures.length) throw failures.find((error) => !isGone(error)) ?? failures[0]
}

const leaving = new Set<LockCodeStatus>(['pending_remove', 'deleted_pending_remove', 'remove_success'])

/** Whether all of this access is gone or being removed from the locks. An unreadable entry may still open a door. */
async function isRevoked(unitId: number | undefined, accessItems: readonly DeletedAccess[]) {
  const { guests } = await unitAccessApi.getSentAccess(unitId)
  if (!guests) return false
  const codes = guests.flatMap(({ access }) => access.pin_codes)
  const held = codes.filter(({ devices }) => !devices.some(({ status }) => leaving.has(status)))
  const passes = guests.flatMap(({ access }) => access.mobile)
  // Codes and passes can share ids.
  return !accessItems.some(({ id, credentialType }) => isSent(credentialType ? passes : held, id))
}

const isCredential = ({ credentialType, locations }: DeletedAccess) =>
  Boolean(credentialType) || Boolean(locations?.includes('property'))

const isGone = (error: unknown) => statusOf(error) === 404
