import { renderHook, waitFor } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { residents, units } from '../../local-platform'
import { enterHome } from '../utils/testHome'
import { TestProviders } from '../utils/testProviders'
import { setCurrentUnit, useUnitInfo } from '../utils/units'
import { PersonaContextProvider } from './persona'
import { useTabNavigatorData } from './useTabNavigatorData'

beforeAll(async () => {
  jest.spyOn(console, 'log').mockImplementation()
  await enterHome(residents.ana)
})

const InUnit = ({ children }: PropsWithChildren) => (
  <TestProviders>
    <PersonaContextProvider>{children}</PersonaContextProvider>
  </TestProviders>
)

test('a unit that was chosen before it had its hub gets it', async () => {
  await setCurrentUnit({ unitId: units.everything })
  const { result } = renderHook(() => ({ ...useTabNavigatorData(), unit: useUnitInfo().data }), { wrapper: InUnit })
  await waitFor(() => expect(result.current.unit).toEqual({ unitId: units.everything, hubId: 5204 }))
  expect(result.current.sabbathMode).toBe(false)
})
