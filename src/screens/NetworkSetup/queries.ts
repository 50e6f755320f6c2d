import { useMutation, useQuery, type UseQueryOptions } from '@tanstack/react-query'
import type { NetworkRoutes } from '../../components/navigation'
import { hubWifiApi, type HubWifiConnection, type HubWifiScan } from './api'

type Options<Reply> = Pick<UseQueryOptions<Reply>, 'enabled' | 'refetchInterval'>
type ScanParams = NetworkRoutes['WifiScanning']
type ConnectionParams = NetworkRoutes['WifiConnecting']

export const getWifiScanQueryKey = (params: ScanParams) => ['wifi-scan', params] as const
export const getWifiConnectionQueryKey = (params: ConnectionParams) => ['wifi-connection', params] as const

export const useWifiScanQuery = (params: ScanParams, options?: Options<HubWifiScan>) =>
  useQuery({ queryKey: getWifiScanQueryKey(params), queryFn: () => hubWifiApi.getScan(params), ...options })

export const useWifiConnectionQuery = (params: ConnectionParams, options?: Options<HubWifiConnection>) =>
  useQuery({ queryKey: getWifiConnectionQueryKey(params), queryFn: () => hubWifiApi.getConnection(params), ...options })

export const useWifiScanMutation = () => useMutation({ mutationFn: hubWifiApi.startScan })
export const useWifiConnectMutation = () => useMutation({ mutationFn: hubWifiApi.startConnection })
