import { render, screen } from '@testing-library/react-native'
import { Platform } from 'react-native'
import { NamedPicture } from '.'

test.each([
  ['an iPhone says a name outside of a button only if the view counts as an element', 'ios', true],
  ['in the button of an Android phone such a view would stand apart', 'android', false],
] as const)('phones keep the view of a picture that has a name: %s', (_why, system, accessible) => {
  const phone = jest.replaceProperty(Platform, 'OS', system)
  render(<NamedPicture aria-label="Unread" />)
  phone.restore()
  expect(screen.getByLabelText('Unread').props).toMatchObject({ collapsable: false, accessible })
})
