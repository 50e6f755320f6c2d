import { convertToDotNotation, createText, dotNotationToStyles, type TextVariation } from './text'

const text = createText('ios')

test('every text style has a name that finds it', () => {
  const names = convertToDotNotation(text) as TextVariation[]
  expect(names).toHaveLength(32)
  expect(names.filter((name) => !dotNotationToStyles(name, text)?.fontFamily)).toEqual([])
  expect(names.slice(-2)).toEqual(['button.caps', 'button.sentence'])
})

test.each(['regular.title.one', 'semibold.title.seven', 'semibold', 'unknown', ''])(
  'the name "%s" finds no style and stops nothing',
  (name) => expect(dotNotationToStyles(name as TextVariation, text)).toBeUndefined(),
)
