/*
 * Compares the placeholders of the English and Spanish texts, key by key, in each exported table.
 */
import * as tables from '.'

/**
 * Sorted, so a translation may use {1} before {0}; repeats still count.
 */
const placeholders = (text: string) => (text.match(/\{\d\}/g) ?? []).sort()

test.each(Object.entries(tables))('%s: both languages fill the same values in', (_name, { english, spanish }) => {
  const count = (texts: Record<string, string>) =>
    Object.fromEntries(Object.entries(texts).map(([key, text]) => [key, placeholders(text)]))
  expect(count(spanish)).toEqual(count(english))
})
