import { renderHook, waitFor } from '@testing-library/react-native'
import { AxiosError } from 'axios'
import { api } from '../../utils/http'
import { TestProviders } from '../../utils/testProviders'
import { hubWifiApi } from './api'
import { useWifiConnectionQuery, useWifiScanQuery } from './queries'

test('a lost reply holds up the waits for the hub no longer than ten seconds', async () => {
  const read = jest.spyOn(api, 'get').mockRejectedValue(new AxiosError('Network Error', AxiosError.ETIMEDOUT))
  const useBoth = () => [
    useWifiScanQuery({ hubId: 1, scanId: 2 }, { refetchInterval: 10_000 }),
    useWifiConnectionQuery({ hubId: 1, scanId: 2, connectionId: 3, ssid: 'Juniper' }, { refetchInterval: 10_000 }),
  ]
  const { result } = renderHook(useBoth, { wrapper: TestProviders })
  await waitFor(() => expect(result.current).toMatchObject([{ isError: true }, { isError: true }]))
  expect(read.mock.calls.map(([, options]) => options?.timeout)).toEqual([10_000, 10_000])
  read.mockRestore()
})

test('nobody waits a minute to hear that a search or a connection may not have begun', async () => {
  const write = jest.spyOn(api, 'post').mockResolvedValue({})
  await hubWifiApi.startScan(1)
  await hubWifiApi.startConnection({ hubId: 1, body: { ssid: 'Juniper', password: 'tea' } })
  expect(write.mock.calls.map(([, , , config]) => config?.timeout)).toEqual([20_000, 20_000])
  write.mockRestore()
})
