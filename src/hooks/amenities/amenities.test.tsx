import { renderHook, waitFor } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { residents, units, type Platform } from '../../../local-platform'
import { getAmenityAvailability } from '../../utils/amenities'
import { client } from '../../utils/queryClient'
import { enterHome } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { PersonaContext, type Persona } from '../persona'
import { listAmenitiesQueryKey, useAmenityQuery, useListAmenitiesQuery } from '.'
import { useTimezone } from '../useTimezone'

const unitId = units.everything
const amenityId = 'amenity-rooftop'
let platform: Platform

beforeEach(async () => {
  for (const level of ['warn', 'error'] as const) jest.spyOn(console, level).mockImplementation()
  platform = await enterHome(residents.ana, unitId)
})

const Wrapper = ({ children }: PropsWithChildren) => (
  <TestProviders>
    <PersonaContext value={{ hasAmenities: true } as Persona}>{children}</PersonaContext>
  </TestProviders>
)
const render = <Result,>(hook: () => Result) => renderHook(hook, { wrapper: Wrapper })

test('a list brings its amenities along, without those that cannot be read', async () => {
  const [amenity] = platform.world.units.find(({ id }) => id === unitId)?.property.amenities ?? []
  const records = [amenity, { ...amenity, id: 'other', description: '' }, null]
  const body = { records, total_pages: 1, total_records: 3 }
  platform.addFault({ on: 'GET /v3/units/*/amenities', status: 200, body })
  const list = render(() => useListAmenitiesQuery({ unitId }))
  await waitFor(() => expect(list.result.current.data.map(({ id }) => id)).toEqual([amenityId]))
  expect(render(() => useAmenityQuery({ unitId, amenityId })).result.current.data?.name).toBe('Rooftop Grill')
  expect(platform.received({ on: `GET /v3/units/*/amenities/${amenityId}` })).toEqual([])
})

test('a list that was read some seconds ago is read again at the next look', async () => {
  const look = () => render(() => useListAmenitiesQuery({ unitId }).data[0]?.name)
  const first = look()
  await waitFor(() => expect(first.result.current).toBe('Rooftop Grill'))
  first.unmount()
  const [query] = client.getQueryCache().findAll({ queryKey: listAmenitiesQueryKey({ unitId }) })
  query?.setState({ dataUpdatedAt: Date.now() - 6000 })
  platform.addFault({ on: 'GET /v3/units/*/amenities', change: { 'records.0.name': 'Grill, closed today' } })
  const next = look()
  await waitFor(() => expect(next.result.current).toBe('Grill, closed today'))
})

test('free times without the rules for them are a failed read, not a day without any', async () => {
  platform.addFault({ on: 'GET *availability', change: { interval: null } })
  await expect(getAmenityAvailability({ unitId, amenityId })).rejects.toThrow('free times')
})

test('a day or a time that cannot be read costs only itself among the free times', async () => {
  const { time_blocks: before } = await getAmenityAvailability({ unitId, amenityId })
  const change = {
    'time_blocks.0.date': 'soon',
    'time_blocks.1.times.0': null,
    'time_blocks.1.times.1.date_time': 'noon',
  }
  platform.addFault({ on: 'GET *availability', change })
  const { time_blocks } = await getAmenityAvailability({ unitId, amenityId })
  const [, day, ...others] = before
  expect(time_blocks).toEqual([{ ...day, times: day?.times.slice(2) }, ...others])
})

test.each([
  ['its own', ['Asia/Tokyo', 'America/Denver'], {}, 'Asia/Tokyo'],
  ["the amenity's, without one of its own", [undefined, 'America/Denver'], {}, 'America/Denver'],
  ["the community's, where the device knows no other", ['Mars/Olympus'], {}, 'America/Chicago'],
  ['none', ['Mars/Olympus'], { location: null }, null],
])('the times of a reservation are by a clock that is known: %s', async (_whose, named, change, expected) => {
  platform.addFault({ on: 'GET *service-requests/new', change })
  const { result } = render(() => useTimezone(named))
  await waitFor(() => expect(result.current).toBe(expected))
})
