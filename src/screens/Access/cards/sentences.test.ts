import type { AccessItem } from '../../../utils/accessItems'
import { guestAccessCodeDisplay } from '../guestAccessCodeDisplay'
import { describeGuestCode } from './sentences'

test.each<[Partial<AccessItem>, string, string]>([
  [{ startAt: '09:00:00', endAt: '12:30:00' }, 'Unknown', 'unknown from 9:00 AM - 12:30 PM.'],
  [{ startAt: '', endAt: '', repeatOn: ['Tuesday'] }, 'Tue', 'Tuesday from unknown - unknown.'],
  [{}, 'Unknown', 'unknown.'],
])('a recurring code with %j alone tells what is not known', (times, inList, onCard) => {
  const item = { activationType: 'recurring', devices: [], ...times } as object as AccessItem
  expect(guestAccessCodeDisplay(item, 'at_time', String).description).toBe(`Available On: ${inList}`)
  expect(describeGuestCode(item, 'at_time', String)).toMatch(new RegExp(`times: ${onCard}$`))
})
