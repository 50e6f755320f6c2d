import { Platform } from 'react-native'
import { pressBySpace } from './toggleKeys'

test('the space bar presses once however long it is held, and never scrolls the page', () => {
  jest.replaceProperty(Platform, 'OS', 'web')
  const press = jest.fn()
  const preventDefault = jest.fn()
  const keys = pressBySpace(press)
  const currentTarget = { getAttribute: () => null }
  for (const repeat of [false, true, true])
    if (keys) keys.onKeyDown({ key: ' ', repeat, currentTarget, preventDefault })
  expect(press).toHaveBeenCalledTimes(1)
  expect(preventDefault).toHaveBeenCalledTimes(3)
})
