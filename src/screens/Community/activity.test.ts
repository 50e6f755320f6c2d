import { residents, units, type Platform } from '../../../local-platform'
import { language } from '../../bridges/language/fake'
import { enterHome } from '../../utils/testHome'
import { getServiceRequestActivity } from '../ServiceRequests/activity'
import { getBroadcastMessageActivity } from './api'

let platform: Platform

beforeEach(async () => {
  platform = await enterHome(residents.ana)
})

const request = { unitId: units.everything, page: 1 }
const answerWith = (records: unknown[]) =>
  platform.addFault({ on: 'GET *activity', status: 200, body: { records, total_pages: 1, total_records: 9 } })

test('broadcasts are told in the language of the app, with the English subject where there is no other', async () => {
  language.state.tag = 'es-US'
  jest.spyOn(console, 'warn').mockImplementation()
  const sent = { id: 'a', message_id: 'm', sent_at: '2025-03-04T21:05:00Z', sent_by: { display_name: 'Morgan' } }
  answerWith([
    { ...sent, subject: { en: 'Pool', es: '' } },
    { ...sent, subject: { en: 'Pool', es: 'Piscina' } },
    { ...sent, subject: { en: 'A day without a date' }, sent_at: null },
  ])
  const { records } = await getBroadcastMessageActivity(request)
  expect(records.map(({ description }) => description)).toEqual([
    'Morgan te envió un mensaje nuevo: “Pool“',
    'Morgan te envió un mensaje nuevo: “Piscina“',
  ])
})

test('changes of service requests become sentences; what has none is left out', async () => {
  const warn = jest.spyOn(console, 'warn').mockReset()
  const change = (change_type: string, resident?: boolean) => ({
    id: change_type,
    change_type,
    changed_at: '2025-03-04T21:05:00Z',
    friendly_id: 'SR-1',
    category: { display_names: { en: 'Plumbing', es: 'Plomería' } },
    created_by: { display_name: 'Ana', resident },
  })
  answerWith([
    change('service-request-create', true),
    change('service-request-note-create'),
    change('service-request-reopen', true),
    change('service-request-complete'),
    change('service-request-moved'),
    { id: 'broken' },
  ])
  const { records, total_records } = await getServiceRequestActivity(request)
  expect(records.map(({ description }) => description)).toEqual([
    '#SR-1 created by Resident Ana',
    'New comment added by Ana',
    'Plumbing #SR-1 changed from Closed to Open by Resident Ana',
    'Plumbing #SR-1 changed from Open to Closed by Ana',
  ])
  expect(total_records).toBe(9)
  expect(warn).toHaveBeenCalledTimes(2)
})

test('both are asked for as the platform takes them', async () => {
  const filters = { start: '2025-03-04T00:00:00Z' }
  await Promise.all([getServiceRequestActivity({ ...request, filters }), getBroadcastMessageActivity(request)])
  platform.addFault({ on: 'GET *activity', status: 500 })
  await expect(getBroadcastMessageActivity(request)).rejects.toThrow(
    /^Error fetching broadcast message activity: AxiosError: Request failed with status code 500/,
  )
})
