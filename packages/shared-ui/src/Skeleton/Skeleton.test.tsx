/*
 * Renders one skeleton for each row of a table and compares the styles that its props, theme and
 * text variation come to.
 */
import { ThemeProvider } from '@habitra/tokens'
import { render, screen } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { Skeleton } from '.'

// The first row's text has a line height of 24: letters of 16 leave 8, so 4 above and 4 below.
test.each<[string, ComponentProps<typeof Skeleton>, object]>([
  ['a line is as high as its letters', { textVariation: 'regular.body.medium' }, { height: 16, marginVertical: 4 }],
  ['a line gives way in a narrow row', { width: 180, textVariation: 'regular.body.medium' }, { flexShrink: 1 }],
  ['the older name wins', { textType: 'title', textVariation: 'regular.body.medium' }, { height: 32 }],
  ['a line ignores the height', { height: 40, textVariation: 'semibold.title.one' }, { height: 32, marginVertical: 2 }],
  ['a circle goes by its width', { circle: true, width: 40, height: 8 }, { width: 40, height: 40, borderRadius: 20 }],
  ['a circle without width is not rounded', { circle: true, height: 24 }, { height: 24, borderRadius: undefined }],
])('%s', (_why, props, style) => {
  render(<Skeleton testID="shape" {...props} />, { wrapper: ThemeProvider })
  // Flattening merges the nested styles, later ones winning; keys that a row doesn't name aren't
  // compared.
  expect(StyleSheet.flatten(screen.getByTestId('shape').props.style)).toMatchObject(style)
})
