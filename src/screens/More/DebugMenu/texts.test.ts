/*
 * Checks the texts that debug tools make or read: passwords harmed by line breaks, and lists of
 * durations.
 */
import { corruptPassword } from './corruptKeychain'
import { parseDurations } from './parseDurations'

test.each(['', 'a', 'moonflower'])('"%s" is harmed by line breaks alone, none of them at its end', (password) => {
  for (let times = 0; times < 50; times++) {
    const harmed = corruptPassword(password)
    expect(harmed.replaceAll('\n', '')).toBe(password)
    expect(harmed.length).toBeGreaterThan(password.length)
    // For the empty password the bounds leave exactly one line break, which is then also its end;
    // hence the condition below.
    expect(harmed.length).toBeLessThanOrEqual(Math.max(1, 2 * password.length))
    if (password) expect(harmed.endsWith('\n')).toBe(false)
  }
})

// An empty piece counts as 0, since Number('') is 0; 1441 is one minute over a day.
test.each([
  ['30,,abc,1441,45', [30, 0, 45]],
  [' 60 , 1.5, -15, 60', [60, 60]],
  ['', [0]],
])('of "%s" the whole minutes up to a day remain', (text, durations) => {
  expect(parseDurations(text)).toEqual(durations)
})
