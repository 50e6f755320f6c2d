/*
 * Reads and writes a unit's service requests through React Query, with separate families of keys
 * for lists, single requests, comments and categories. List pages pass through `readListPage`,
 * which is given the key of each request's own entry, and reading a single request hands its
 * record back to the unit's lists. Filing, rating, reopening and choosing a visit share
 * `useServiceRequestMutation`, which stores the answered record on success and invalidates what
 * may be stale on failure. The last three of these write through `changeLatest`, because each
 * write has to name the request's latest `rev`. Reads stay disabled until the ids they need are
 * there.
 */
import { useFlatListQuery, type PagedQueryOptions } from '@habitra/hooks'
import { isEqual } from '@habitra/utils'
import { useQuery, useQueryClient, type UseMutationOptions, type UseQueryOptions } from '@tanstack/react-query'
import { readListPage, updateLists } from '../../hooks/cachedLists'
import { SERVICE_REQUEST_EVENT_TYPES } from '../../hooks/notifications'
import { useMarkResidentNotificationsRead, useUnreadItems } from '../../hooks/residentNotifications'
import { useCommentMutation, type CommentOptions } from '../../hooks/useCommentMutation'
import { useToldMutation } from '../../hooks/useToldMutation'
import { mergeValue, type Edit } from '../../utils/edits'
import { hardlyChanging, setRecord, shouldRetryRecord } from '../../utils/queryClient'
import type { ResidentNotificationFilter } from '../../utils/residentNotifications'
import type { ServiceRequestStatus } from '../../utils/serviceRequests'
import { changeLatest } from '../../utils/sureWrites'
import {
  createServiceRequestComment,
  getServiceRequest,
  listServiceRequestCategories,
  listServiceRequestComments,
  listServiceRequests,
  rateServiceRequest,
  reopenServiceRequest,
  updateServiceRequestPreferences,
  type Appointment,
  type InUnit,
  type OneServiceRequest,
} from './api'
import { sortServiceRequestCategories, type ServiceRequestCategoryIndex } from './categories'
import { fileServiceRequest, isAsFirstSent, type NewServiceRequest } from './fileServiceRequest'
import type { ServiceRequestCategories, ServiceRequestComment, ServiceRequestRecord } from './records'
import { isUnderWay } from './status'
import { localeStrings } from './strings'

/** Without `state` requests of every status. */
interface ListedServiceRequests extends InUnit {
  /**
   * Is part of the list's key, so the completed requests and the requests of every status are
   * cached apart, while a key with only `unitId` matches both.
   */
  state?: ServiceRequestStatus
}

// A key also matches every key that has the same members and more; an empty object matches all.
export const listServiceRequestsQueryKey = (list: Partial<ListedServiceRequests>) => ['service-requests', list] as const
/**
 * Ids are compared with their type: 204 and "204" would be two different entries.
 */
export const getServiceRequestQueryKey = (request: Partial<OneServiceRequest>) => ['service-request', request] as const
/**
 * The first member differs from that of the request's key, so invalidating a request leaves its
 * comments alone. Whoever needs both fresh has to invalidate both, as `onError` below does.
 */
export const listServiceRequestCommentsQueryKey = (request: Partial<OneServiceRequest>) =>
  ['service-request-comments', request] as const
export const serviceRequestCategoriesQueryKey = (unit: Partial<InUnit>) => ['service-request-categories', unit] as const

/**
 * The hooks decide on key, fetching and selection themselves. A caller may still pass `enabled:
 * false` to hold a read back, but cannot start one whose ids are missing.
 */
type ReadOptions<Data, Selected = Data> = Omit<
  UseQueryOptions<Data, Error, Selected>,
  'queryKey' | 'queryFn' | 'select'
>

/** The unit's requests, and which of them have news. */
export function useListServiceRequestsQuery(
  list: ListedServiceRequests,
  options?: PagedQueryOptions<ServiceRequestRecord>,
) {
  const client = useQueryClient()
  const { unitId } = list
  // A missing `enabled` counts as true; a missing unit outweighs even an explicit true.
  const enabled = options?.enabled !== false && Boolean(unitId)
  const requests = useFlatListQuery(
    listServiceRequestsQueryKey(list),
    async ({ pageParam = 1 }) => {
      // `enabled` holds back automatic fetches only. A refetch that is called by hand does not ask
      // it and would end here.
      if (!unitId) throw new Error('Cannot fetch without `unitId` param')
      // The key built for each listed request has to equal the one that
      // `useGetServiceRequestQuery` builds from the same two ids, otherwise the list and the
      // opened request would not meet in one entry.
      return readListPage(
        client,
        () => listServiceRequests({ ...list, page: pageParam }),
        (request) => [getServiceRequestQueryKey({ unitId, serviceRequestId: request.service_request_id }), request],
      )
    },
    { ...options, enabled },
  )
  const { isUnread, onRefresh: refreshUnread } = useUnreadItems({
    filter: { unit_id: unitId ? [unitId] : undefined, event_type: SERVICE_REQUEST_EVENT_TYPES, limit: 100 },
    idMember: 'service_request_id',
    enabled,
  })
  // Refreshes the requests and their unread marks side by side and settles once both are through,
  // or as soon as one fails. While disabled it does nothing, since a refetch would run into the
  // error for the missing unit.
  const onRefresh = async () => {
    if (enabled) await Promise.all([requests.onRefresh(), refreshUnread()])
  }
  // `onRefresh` has to follow the spread, because it replaces the list's own, which knows nothing
  // of the unread marks.
  return { ...requests, onRefresh, isUnread }
}

/**
 * Callers may replace `retry`, which stands before their options, but not what stands after them:
 * the key must fit the keys that the mutations write to.
 */
export const useGetServiceRequestQuery = (request: OneServiceRequest, options?: ReadOptions<ServiceRequestRecord>) =>
  useQuery({
    retry: shouldRetryRecord,
    ...options,
    queryKey: getServiceRequestQueryKey(request),
    queryFn: async ({ client }) => {
      demandIds(request)
      const record = await getServiceRequest(request)
      const isListed = ({ service_request_id }: ServiceRequestRecord) =>
        service_request_id === record.service_request_id
      // The key names the unit without a `state`, so lists of every status are offered the record,
      // and a list need not go on showing older data than the opened request.
      updateLists(client, listServiceRequestsQueryKey({ unitId: request.unitId }), isListed, record)
      return record
    },
    enabled: options?.enabled !== false && hasIds(request),
  })

/**
 * The key names no page: the number arrives as `pageParam`, and the first read, which has none,
 * asks for page 1.
 */
export const useListServiceRequestCommentsQuery = (
  request: OneServiceRequest,
  options?: PagedQueryOptions<ServiceRequestComment>,
) =>
  useFlatListQuery(
    listServiceRequestCommentsQueryKey(request),
    ({ pageParam = 1 }) => {
      demandIds(request)
      return listServiceRequestComments({ ...request, page: pageParam })
    },
    { ...options, enabled: options?.enabled !== false && hasIds(request) },
  )

/**
 * A unit id of 0 and an empty request id count as missing too.
 */
const hasIds = ({ unitId, serviceRequestId }: OneServiceRequest) => Boolean(unitId && serviceRequestId)

/**
 * Called inside the query functions, so that the error becomes the query's own error and does not
 * break rendering.
 */
function demandIds(request: OneServiceRequest) {
  if (!hasIds(request)) throw new Error('Cannot fetch without `unitId` and `serviceRequestId` params')
}

/**
 * The cache keeps the platform's answer, and `select` derives the index from it. Because
 * `sortServiceRequestCategories` is the same function at each render, React Query sorts again only
 * when the data changes; an inline function would sort at every render.
 */
export const useListServiceRequestCategoriesQuery = (
  { unitId }: InUnit,
  options?: ReadOptions<ServiceRequestCategories, ServiceRequestCategoryIndex>,
) =>
  useQuery({
    ...hardlyChanging,
    ...options,
    queryKey: serviceRequestCategoriesQueryKey({ unitId }),
    queryFn: () => {
      if (!unitId) throw new Error('Cannot fetch without `unitId` param')
      return listServiceRequestCategories({ unitId })
    },
    select: sortServiceRequestCategories,
    enabled: options?.enabled !== false && Boolean(unitId),
  })

/** Marks the notifications about an opened request as read, or only those that `extraFilter` picks. */
export const useMarkServiceRequestRead = (
  unitId: number | undefined,
  serviceRequestId: string | undefined,
  { custom_data, ...extraFilter }: ResidentNotificationFilter = {},
  { enabled = true, shown }: { enabled?: boolean; shown?: string } = {},
) =>
  useMarkResidentNotificationsRead(
    {
      unit_id: unitId ? [unitId] : undefined,
      event_type: SERVICE_REQUEST_EVENT_TYPES,
      ...extraFilter,
      custom_data: { service_request_id: serviceRequestId ? [serviceRequestId] : undefined, ...custom_data },
    },
    { enabled: enabled && hasIds({ unitId, serviceRequestId }), shown },
  )

type MutationOptions<Data, Variables> = Omit<UseMutationOptions<Data, Error, Variables>, 'mutationFn'>

interface ServiceRequestWrite<Variables> {
  /** Names what is tried: the next try withdraws the last try's error. */
  subject: string
  write: (variables: Variables) => Promise<ServiceRequestRecord>
  /**
   * A function where the text depends on the answer, as it does for filing.
   */
  done: string | ((request: ServiceRequestRecord) => string)
  failed: string
}

/** A change that the platform answers with the changed request. Banners tell how it went. */
function useServiceRequestMutation<Variables extends Partial<OneServiceRequest>>(
  { subject, write, done, failed }: ServiceRequestWrite<Variables>,
  options?: MutationOptions<ServiceRequestRecord, Variables>,
) {
  const client = useQueryClient()
  // The caller's options go first, so that the handlers below replace the caller's and then call
  // them. The other way round, a caller with its own `onSuccess` would switch off the cache
  // updates.
  return useToldMutation({
    ...options,
    subject,
    done,
    failed: { text: failed, dismissBelow: true },
    mutationFn: write,
    onSuccess: async (...results) => {
      // The request's id comes from the answer, because the variables of a new request have none.
      // The unit is taken from the variables.
      const [request, { unitId }] = results
      const queryKey = getServiceRequestQueryKey({ unitId, serviceRequestId: request.service_request_id })
      // Awaited, so that the caller's `onSuccess` starts only after the new record has been handed
      // to the cache.
      await setRecord(client, queryKey, request)
      // Not awaited: the promise lasts until the lists are fetched again, and the mutation would
      // stay pending for as long.
      void client.invalidateQueries({ queryKey: listServiceRequestsQueryKey({ unitId }) })
      await options?.onSuccess?.(...results)
    },
    onError: (...results) => {
      const [, { unitId, serviceRequestId }] = results
      // Somebody else may have changed the request, and the next try has to send its latest `rev`.
      void client.invalidateQueries({ queryKey: listServiceRequestsQueryKey({ unitId }) })
      // Changes to an existing request carry its id. Without one a new request has failed, and
      // there is no entry or comment list to refresh.
      if (serviceRequestId) {
        void client.invalidateQueries({ queryKey: getServiceRequestQueryKey({ unitId, serviceRequestId }) })
        void client.invalidateQueries({ queryKey: listServiceRequestCommentsQueryKey({ unitId, serviceRequestId }) })
      } else {
        // The staff may have taken back the category, which the form would go on offering.
        void client.invalidateQueries({ queryKey: serviceRequestCategoriesQueryKey({ unitId }) })
      }
      // Returned, so that a promise from the caller's handler is waited for.
      return options?.onError?.(...results)
    },
  })
}

/**
 * The `never` parameter accepts a function whatever its argument is; a parameter of type `unknown`
 * would turn down those that ask for a certain shape.
 */
type VariablesOf<Call extends (variables: never) => unknown> = Parameters<Call>[0]

export function useCreateServiceRequestMutation(options?: MutationOptions<ServiceRequestRecord, NewServiceRequest>) {
  const client = useQueryClient()
  const { created, created_as_first_sent, create_failed: failed } = localeStrings
  const write = (request: NewServiceRequest) => {
    // Every request that this phone has read or changed has a cache entry of its own.
    const held = client.getQueriesData<ServiceRequestRecord>({ queryKey: getServiceRequestQueryKey({}) })
    // Runs when the request is sent, so it also sees entries added since the last render. Entries
    // that hold no data yet are dropped: one with "request-1" and one without data give
    // ["request-1"].
    return fileServiceRequest({ request, known: held.flatMap(([, record]) => record?.service_request_id ?? []) })
  }
  const done = (request: ServiceRequestRecord) => (isAsFirstSent(request) ? created_as_first_sent : created)
  return useServiceRequestMutation({ subject: 'new-service-request', write, done, failed }, options)
}

export function useRateServiceRequestMutation(
  options?: MutationOptions<ServiceRequestRecord, VariablesOf<typeof rateServiceRequest>>,
) {
  const { rated: done, rate_failed: failed } = localeStrings
  return useServiceRequestMutation(
    {
      subject: 'service-request-rating',
      write: (change: VariablesOf<typeof rateServiceRequest>) =>
        changeLatest({
          change,
          write: rateServiceRequest,
          // Asks the platform and not the cache, whose copy may hold the same outdated `rev` as
          // the change.
          read: () => getServiceRequest(change),
          // For an unrated request the first comparison fails, as undefined is not a number, so
          // `rating.comment` is never read from null. A held 8 with "Thanks" matches only a change
          // with both.
          isDone: ({ rating }, { payload }) => rating?.rating === payload.rating && rating.comment === payload.feedback,
          // `rev` comes last to replace the outdated one, while the score and the feedback stay.
          // If the request can no longer be rated there is nothing to renew, hence undefined.
          renew: ({ payload, ...request }, { can_rate, rev }) =>
            can_rate ? { ...request, payload: { ...payload, rev } } : undefined,
        }),
      done,
      failed,
    },
    options,
  )
}

export function useReopenServiceRequestMutation(
  options?: MutationOptions<ServiceRequestRecord, VariablesOf<typeof reopenServiceRequest>>,
) {
  const { reopened: done, reopen_failed: failed } = localeStrings
  return useServiceRequestMutation(
    {
      subject: 'service-request-reopening',
      write: (change: VariablesOf<typeof reopenServiceRequest>) =>
        changeLatest({
          change,
          write: reopenServiceRequest,
          read: () => getServiceRequest(change),
          isDone: isUnderWay,
          // The payload consists of `rev` alone, so it is built anew instead of being merged.
          renew: (request, { can_reopen, rev }) => (can_reopen ? { ...request, payload: { rev } } : undefined),
        }),
      done,
      failed,
    },
    options,
  )
}

interface AppointmentChange extends OneServiceRequest {
  rev: string
  edit: Edit<Appointment>
}

/**
 * The id only serves the scope: changes to one request's visit queue up, while those to another
 * request do not wait for them.
 */
export function useUpdateServiceRequestPreferences(serviceRequestId: string) {
  const { preference_updated: done, preference_failed: failed } = localeStrings
  return useServiceRequestMutation(
    {
      subject: 'service-request-visit',
      write: (change: AppointmentChange) =>
        changeLatest({
          change,
          // The edit itself is not sent, only its `after`, spread next to the ids and `rev`.
          write: ({ edit, ...request }) => updateServiceRequestPreferences({ ...request, ...edit.after }),
          read: () => getServiceRequest(change),
          // `toAppointment` turns absent fields into null first, so a cleared appointment equals
          // one that was never set.
          isDone: (request, { edit }) => isEqual(toAppointment(request), edit.after),
          // The chosen appointment is merged with the one now held, so `after` can differ from the
          // first try. A request that is no longer under way gets no further try.
          renew: ({ edit, ...request }, held) =>
            isUnderWay(held)
              ? { ...request, rev: held.rev, edit: { ...edit, after: mergeValue(edit, toAppointment(held)) } }
              : undefined,
        }),
      done,
      failed,
    },
    // One after the other: of two days that the resident has chosen the later one holds.
    { scope: { id: `service-request-visit-${serviceRequestId}` } },
  )
}

/** The day and the time of day are one choice. */
export const toAppointment = ({ appt_pref_loc_date, appt_pref_timeframe }: ServiceRequestRecord): Appointment => ({
  appt_pref_local_date: appt_pref_loc_date ?? null,
  appt_pref_timeframe: appt_pref_timeframe ?? null,
})

export const useCreateServiceRequestCommentMutation = (
  options?: CommentOptions<ServiceRequestComment, VariablesOf<typeof createServiceRequestComment>>,
) =>
  useCommentMutation(
    {
      create: createServiceRequestComment,
      readNewest: ({ unitId, serviceRequestId }) => listServiceRequestComments({ unitId, serviceRequestId, page: 1 }),
      // Picks the two ids instead of passing the variables on: every further member would become
      // part of the key, which would then match no cached comments.
      getQueryKey: ({ unitId, serviceRequestId }) => listServiceRequestCommentsQueryKey({ unitId, serviceRequestId }),
      getRecordKey: ({ unitId, serviceRequestId }) => getServiceRequestQueryKey({ unitId, serviceRequestId }),
      failed: localeStrings.comment_failed,
      listedAfter: 1000,
    },
    options,
  )
