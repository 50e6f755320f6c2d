import type * as ReactNative from 'react-native'
import type * as phoneBridge from './index.native'

/** Only a build with the service's keys has its module. */
function withService<Answer>(service: object | null, system: 'android' | 'ios', ask: (chat: Chat) => Answer) {
  let answer: Answer | undefined
  jest.isolateModules(() => {
    const { PixelRatio, Platform, TurboModuleRegistry } = jest.requireActual<typeof ReactNative>('react-native')
    jest.replaceProperty(Platform, 'OS', system)
    jest.spyOn(PixelRatio, 'get').mockReturnValue(3)
    jest.spyOn(TurboModuleRegistry, 'get').mockReturnValueOnce(service && { getConstants: () => ({}), ...service })
    answer = ask(jest.requireActual<typeof phoneBridge>('./index.native').supportChat)
  })
  return answer
}
type Chat = typeof phoneBridge.supportChat

test.each([
  ['in a build without the service nobody is signed in to it', null, false],
  ['the service knows whether somebody is signed in', { isUserLoggedIn: async () => true }, true],
])('%s', async (_why, service, isLoggedIn) => {
  expect(await withService(service, 'android', (chat) => chat.isLoggedIn())).toBe(isLoggedIn)
})

test.each([
  ['android', 120],
  ['ios', 40],
] as const)('on %s its messages stay as far above the edge as they are told', async (system, told) => {
  const service = { setBottomPadding: jest.fn() }
  await withService(service, system, (chat) => chat.setBottomPadding(40))
  expect(service.setBottomPadding).toHaveBeenCalledWith(told)
})
