import { enterHome } from '../testHome'
import { until } from './testSocket'
import { act, renderHook } from '@testing-library/react-native'
import { getDefaultStore } from 'jotai'
import { residents, units } from '../../../local-platform'
import { settledOnlineAtom } from '../../app/store/atoms/connectivity'
import { appState, type AppStatus } from '../../bridges/appState/fake'
import { TestProviders as wrapper } from '../testProviders'
import { setCurrentUnit } from '../units'
import { socket, useSocketInit } from '.'

beforeAll(async () => {
  jest.spyOn(console, 'log').mockImplementation()
  await enterHome(residents.ana, units.everything)
})

const become = (status: AppStatus) => act(async () => appState.changes.raise(status))
const isConnected = () => socket?.isConnected()

test('there is one socket while the app is seen and has a unit', async () => {
  const { unmount } = renderHook(useSocketInit, { wrapper })
  await act(() => until(isConnected))
  const first = socket

  await become('inactive')
  expect(socket).toBe(first)
  await become('background')
  expect([socket, first?.isConnected()]).toEqual([undefined, false])

  await become('active')
  await act(() => until(isConnected))
  const second = socket
  await act(() => setCurrentUnit({ unitId: units.devices }))
  await act(() => until(() => socket?.channels.every(({ topic }) => topic.endsWith(`:${units.devices}`))))
  expect(socket).toBe(second)

  unmount()
  expect(socket).toBeUndefined()
})

test('there is none without a network', async () => {
  getDefaultStore().set(settledOnlineAtom, false)
  renderHook(useSocketInit, { wrapper })
  await act(async () => {})
  expect(socket).toBeUndefined()
})
