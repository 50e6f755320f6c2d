import { NavigationContext } from '@react-navigation/native'
import { act, renderHook } from '@testing-library/react-native'
import { Suspense, use, type ContextType, type PropsWithChildren } from 'react'
import { residents, units } from '../../local-platform'
import { appState } from '../bridges/appState/fake'
import { push } from '../bridges/push/fake'
import { supportChat } from '../bridges/supportChat/fake'
import { setDeepLink, useAuthenticatedDeepLinks } from '../hooks/links'
import { followNotifications, getReceivedNotification } from '../hooks/notifications'
import { enterHome } from '../utils/testHome'
import { TestProviders } from '../utils/testProviders'
import { usePushNotifications } from './usePushNotifications'

/** A phone doesn't draw the tabs while several screens lie above them. */
let areTabsCovered = false
const never = new Promise<never>(() => undefined)
const Tabs = ({ children }: PropsWithChildren) => (areTabsCovered ? use(never) : children)

const navigation = { navigate: jest.fn(), dispatch: jest.fn() }
const Screens = ({ children }: PropsWithChildren) => (
  <TestProviders>
    <NavigationContext value={navigation as unknown as ContextType<typeof NavigationContext>}>
      <Suspense>
        <Tabs>{children}</Tabs>
      </Suspense>
    </NavigationContext>
  </TestProviders>
)

test('a notification opens once, over other screens too, and waits while it is for another unit', async () => {
  for (const level of ['log', 'warn'] as const) jest.spyOn(console, level).mockImplementation()
  await enterHome(residents.ana, units.everything)
  followNotifications()
  const { rerender } = renderHook(
    () => {
      usePushNotifications()
      useAuthenticatedDeepLinks()
    },
    { wrapper: Screens },
  )
  areTabsCovered = true
  rerender({})

  const open = async (unit_id: number) => {
    push.notifications.raise({ unit_id: String(unit_id), event_type: 'ring_ding', device_id: '3' })
    await act(() => new Promise((resolve) => setTimeout(resolve, 100)))
  }
  await open(units.everything)
  expect(navigation.navigate.mock.calls).toEqual([['LiveView', { deviceId: 3 }]])
  expect(await getReceivedNotification()).toBeNull()
  await open(units.plain)
  expect(navigation.navigate).toHaveBeenCalledTimes(1)
  expect(await getReceivedNotification()).toMatchObject({ unit_id: units.plain })

  setDeepLink({ url: 'habitra://home' })
  expect(navigation.dispatch).toHaveBeenCalledTimes(1)

  appState.changes.raise('background')
  appState.changes.raise('active')
  expect(supportChat.state.handled).toBe(1)
})
