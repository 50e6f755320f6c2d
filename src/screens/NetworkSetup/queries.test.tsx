/*
 * Checks how long the set-up waits for lost replies and how odd replies are read. The spies stand
 * on the shared api object, so the real functions of hubWifiApi run while the replies come from
 * the test. The tests restore their spy at the end, because the next one may spy on the same
 * method.
 */
import { renderHook, waitFor } from '@testing-library/react-native'
import { AxiosError } from 'axios'
import { api } from '../../utils/http'
import { TestProviders } from '../../utils/testProviders'
import { hubWifiApi } from './api'
import { useWifiConnectionQuery, useWifiScanQuery } from './queries'
import { judgeConnection, judgeScan } from './rules'

test('a lost reply holds up the waits for the hub no longer than ten seconds', async () => {
  const read = jest.spyOn(api, 'get').mockRejectedValue(new AxiosError('Network Error', AxiosError.ETIMEDOUT))
  const useBoth = () => [
    useWifiScanQuery({ hubId: 1, scanId: 2 }, { refetchInterval: 10_000 }),
    useWifiConnectionQuery({ hubId: 1, scanId: 2, connectionId: 3, ssid: 'Juniper' }, { refetchInterval: 10_000 }),
  ]
  const { result } = renderHook(useBoth, { wrapper: TestProviders })
  await waitFor(() => expect(result.current).toMatchObject([{ isError: true }, { isError: true }]))
  // Exactly two calls, one for each query: a retry after the timeout would add another.
  expect(read.mock.calls.map(([, options]) => options?.timeout)).toEqual([10_000, 10_000])
  read.mockRestore()
})

test('nobody waits a minute to hear that a search or a connection may not have begun', async () => {
  const write = jest.spyOn(api, 'post').mockResolvedValue({})
  await hubWifiApi.startScan(1)
  await hubWifiApi.startConnection({ hubId: 1, body: { ssid: 'Juniper', password: 'tea' } })
  // The timeout travels in the fourth argument of api.post, after path, body and answer check.
  expect(write.mock.calls.map(([, , , config]) => config?.timeout)).toEqual([20_000, 20_000])
  write.mockRestore()
})

test('a search that has no list yet goes on, and so does a connection whose state is no word', async () => {
  const read = jest.spyOn(api, 'get')
  read.mockResolvedValueOnce({ running: true, networks: null })
  expect(judgeScan({ data: await hubWifiApi.getScan({ hubId: 1, scanId: 2 }) }, false)).toBe('running')
  // A raw 0 has no toLowerCase, which judgeConnection calls; getConnection passes the status
  // through toText first.
  read.mockResolvedValueOnce({ status: 0 })
  expect(judgeConnection({ data: await hubWifiApi.getConnection({ hubId: 1, connectionId: 3 }) }, 0)).toBe('running')
  read.mockRestore()
})
