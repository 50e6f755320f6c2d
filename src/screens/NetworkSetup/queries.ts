/*
 * Wraps the scan and connection calls of hubWifiApi in React Query hooks. The two mutations start
 * a job on the hub and return its id; the two queries then follow such a job by the ids in their
 * params. A query that repeats on a timer also gets its own retry rule through withNextRead.
 */
import { useMutation, useQuery, type UseQueryOptions } from '@tanstack/react-query'
import type { NetworkRoutes } from '../../components/navigation'
import { isOverdue } from '../../utils/http'
import { shouldRetryRecord } from '../../utils/queryClient'
import { hubWifiApi, type HubWifiConnection, type HubWifiScan } from './api'

type Options<Reply> = Pick<UseQueryOptions<Reply>, 'enabled' | 'refetchInterval'>
type ScanParams = NetworkRoutes['WifiScanning']
type ConnectionParams = NetworkRoutes['WifiConnecting']

/**
 * Keys are compared by content, so WifiScanning and WifiSelect share one cache entry when their
 * params are equal.
 */
export const getWifiScanQueryKey = (params: ScanParams) => ['wifi-scan', params] as const
export const getWifiConnectionQueryKey = (params: ConnectionParams) => ['wifi-connection', params] as const

// A read whose reply got lost must not hold up the resident, who waits for the next one: that is the second try.
const retry = (failures: number, error: Error) => !isOverdue(error) && shouldRetryRecord(failures, error)
/**
 * Without an interval, retry is left out altogether rather than set to undefined, so the client's
 * own default applies.
 */
const withNextRead = <Reply>(options?: Options<Reply>) => ({ ...options, ...(options?.refetchInterval && { retry }) })

export const useWifiScanQuery = (params: ScanParams, options?: Options<HubWifiScan>) =>
  useQuery({
    queryKey: getWifiScanQueryKey(params),
    queryFn: () => hubWifiApi.getScan(params),
    ...withNextRead(options),
  })

export const useWifiConnectionQuery = (params: ConnectionParams, options?: Options<HubWifiConnection>) =>
  useQuery({
    queryKey: getWifiConnectionQueryKey(params),
    queryFn: () => hubWifiApi.getConnection(params),
    ...withNextRead(options),
  })

export const useWifiScanMutation = () => useMutation({ mutationFn: hubWifiApi.startScan })
export const useWifiConnectMutation = () => useMutation({ mutationFn: hubWifiApi.startConnection })
