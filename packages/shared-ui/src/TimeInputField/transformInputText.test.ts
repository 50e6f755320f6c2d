import { transformInputText } from './transformInputText'

test.each([
  ['typed digit by digit', ['1', '2', '3', '0', 'p', 'm'], '12:30 PM'],
  ['with an hour of one digit', ['9', ':', '0', '5', 'a', 'M'], '09:05 AM'],
  ['with the colon and the space', ['1', '2', ':', '3', '0', ' ', 'A', 'm'], '12:30 AM'],
  ['deleted', ['1', '2', '3', '0', 'Backspace', 'Backspace', 'Backspace'], '12:'],
  ['pasted', ['12:30 pm'], '12:30 PM'],
  ['no time at all', ['12:30 xm'], '12:30 xm'],
])('a time is written: %s', (_why, keys, written) => {
  const type = (text: string, key: string) =>
    transformInputText(key === 'Backspace' ? text.slice(0, -1) : text + key, { keyPressed: key })
  expect(keys.reduce(type, '')).toBe(written)
})
