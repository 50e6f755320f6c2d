import { act, renderHook, waitFor } from '@testing-library/react-native'
import { residents, units } from '../../../local-platform'
import { keyValueStore } from '../../bridges/keyValueStore/fake'
import { asyncStorageKeys } from '../../utils/storage'
import { enterHome } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { useAwayMode, useClearAwayModeMap, useSetAwayMode, useSetDismissedAwayModeConfigurationModal } from '.'

const settings = [{ name: 'mode', state: 'heat' }]
const key = asyncStorageKeys.awayMode
const unitId = units.everything
const stored = async () => JSON.parse((await keyValueStore.getItem(key)) ?? 'null')

const useAll = () => ({
  awayMode: useAwayMode(),
  save: useSetAwayMode(),
  dismiss: useSetDismissedAwayModeConfigurationModal(),
  clear: useClearAwayModeMap(),
})

async function open(text?: string) {
  await enterHome(residents.ana, unitId)
  if (text !== undefined) await keyValueStore.setItem(key, text)
  const { result } = renderHook(useAll, { wrapper: TestProviders })
  await waitFor(() => expect(result.current.awayMode.isFetched).toBe(true))
  return result
}

test('a flag and settings that are saved at once are both kept, and so are the other units that can be read', async () => {
  const result = await open(JSON.stringify({ 12: { settings }, 13: { settings: 'unreadable' } }))
  await act(async () => {
    await Promise.all([result.current.dismiss.mutateAsync(true), result.current.save.mutateAsync({ settings })])
  })
  expect(result.current.awayMode.configured).toBe(true)
  expect(await stored()).toMatchObject({
    12: { settings },
    [unitId]: { dismissedAwayModeConfigurationModal: true, settings },
  })

  await act(() => result.current.clear.mutateAsync())
  await waitFor(() => expect(result.current.awayMode.configured).toBe(false))
})

test.each(['{', '[1]', '{"34":{"settings":"off"}}', '{"34":{"dismissedAwayModeConfigurationModal":true}}'])(
  '%s on the phone is no set-up',
  async (text) => {
    const result = await open(text)
    expect(result.current.awayMode).toMatchObject({ configured: false, isError: false })
  },
)
