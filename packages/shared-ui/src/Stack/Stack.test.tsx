import { render, screen } from '@testing-library/react-native'
import { useEffect } from 'react'
import { Text } from 'react-native'
import { HStack } from '.'

test('bare texts are left out, and a group counts as its members when all get an equal share', () => {
  const children = [<Text key="a">a</Text>, 0, null, [<Text key="d">d</Text>]]
  render(
    <>
      <HStack testID="plain">{children}</HStack>
      <HStack testID="shares" flexChildren>
        <Text>a</Text>
        <>
          <Text>b</Text>
          <Text>c</Text>
        </>
        {'text'}
      </HStack>
    </>,
  )
  expect(screen.getByTestId('plain').children).toHaveLength(2)
  expect(screen.getByTestId('shares').children).toHaveLength(3)
  expect(screen.getByText('c').parent?.parent?.props.style).toEqual({ flex: 1 })
})

test('a child keeps its state when a neighbour comes in the place of a bare count', () => {
  const show = jest.fn()
  function Field() {
    useEffect(show, [])
    return null
  }
  const row = (count: number) => (
    <HStack>
      <Field />
      {count && <Text>{count}</Text>}
    </HStack>
  )
  const { rerender } = render(row(0))
  rerender(row(1))
  expect(screen.getByText('1')).toBeTruthy()
  expect(show).toHaveBeenCalledTimes(1)
})
