import * as fileSystem from 'expo-file-system'
import { Platform } from 'react-native'
import type * as phoneBridge from './index.native'

/** What is read as the app starts; its files outlast it. */
function start() {
  let bridge: typeof phoneBridge | undefined
  jest.isolateModules(() => {
    jest.doMock('expo-file-system', () => fileSystem)
    bridge = jest.requireActual<typeof phoneBridge>('./index.native')
  })
  return bridge?.language
}

test('an Android phone speaks the language that was set, from the next start on', () => {
  jest.replaceProperty(Platform, 'OS', 'android')
  const first = start()
  expect(first?.tag).toBe('en-US')
  first?.set('es')
  expect(start()?.tag).toBe('es-US')
})
