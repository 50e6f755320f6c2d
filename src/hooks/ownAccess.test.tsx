import { renderHook, waitFor } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { residents, units } from '../../local-platform'
import { enterHome } from '../utils/testHome'
import { TestProviders } from '../utils/testProviders'
import { useUserAccess } from './ownAccess'
import { PersonaContext, type Persona } from './persona'

jest.mock('./useLiveTime', () => ({ useLiveTime: () => Date.now() }))

const Wrapper = ({ children }: PropsWithChildren) => (
  <TestProviders>
    <PersonaContext value={{ hasAmenities: true } as Persona}>{children}</PersonaContext>
  </TestProviders>
)

test.each([
  ['', true],
  [', though its amenity has been taken back', false],
])(
  "a reservation's codes stand with the resident's own, from two hours ahead until its end%s",
  async (_why, isOffered) => {
    const { world } = await enterHome(residents.ana, units.everything)
    const home = world.units.find(({ id }) => id === units.everything)
    if (!isOffered) home?.property.amenities.splice(0)
    const inMinutes = (minutes: number) => new Date(Date.now() + minutes * 60_000).toISOString()
    const reserve = (id: number, from: number, to: number) => {
      const [start, end] = [inMinutes(from), inMinutes(to)]
      const kind = { credential_type: 'code', activation_type: 'temporary' } as const
      home?.reservations.push({
        id: `reservation-${id}`,
        rev: 1,
        amenity_id: 'amenity-rooftop',
        start_date_time: start,
        end_date_time: end,
        created_date_time: start,
        timezone: 'UTC',
        access_codes: [{ id, code: `${id}${id}${id}`, start_date: start, end_date: end, ...kind }],
      })
    }
    reserve(7, -200, -1)
    reserve(8, 119, 200)
    reserve(9, 121, 200)
    const { result } = renderHook(useUserAccess, { wrapper: Wrapper })
    await waitFor(() => expect(result.current.map(({ type }) => type)).toContain('amenity'))
    expect(result.current.filter(({ type }) => type === 'amenity').map(({ code }) => code)).toEqual(['888'])
    expect(result.current[0]?.type).toBe('resident')
  },
)
