import type { AccessItem } from '../../../utils/accessItems'
import { accessItemToAccessFormValues, extractStartEndForTemporary } from './formValues'

test('the times of a temporary code go into the form and out again', () => {
  const [startAt, endAt] = ['00:30:00', '02:00:00'].map((time) => new Date(`2026-01-05T${time}`).toISOString())
  const item = { activationType: 'temporary', startAt, endAt } as AccessItem
  const values = accessItemToAccessFormValues(item)
  expect(values).toMatchObject({ firstName: '', startsAtTime: '00:30:00', endsAtTime: '02:00:00' })
  const { startsAtDate, startsAtTime = '', endsAtDate, endsAtTime = '' } = values
  if (!startsAtDate || !endsAtDate) throw new Error('no dates')
  const period = { startsAtDate, startsAtTime, endsAtDate, endsAtTime }
  expect(extractStartEndForTemporary(period)).toEqual({ start: startAt, end: endAt })
  expect(accessItemToAccessFormValues({ ...item, endAt: '' })).toMatchObject({ endsAtDate: undefined, endsAtTime: '' })
})
