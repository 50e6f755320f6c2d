import { renderHook, waitFor } from '@testing-library/react-native'
import { residents, units } from '../../../local-platform'
import { enterHome } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { useGetPackageQuery, useListPackagesQuery } from '.'

const unitId = units.everything

test('a package that is opened from its list shows without a wait', async () => {
  const platform = await enterHome(residents.ana, unitId)
  const list = renderHook(() => useListPackagesQuery({ unitId }), { wrapper: TestProviders })
  await waitFor(() => expect(list.result.current.isLoading).toBe(false))
  const [listed] = list.result.current.data
  platform.addFault({ on: 'GET /v2/units/*/packages/*', noReply: true })
  const opened = renderHook(() => useGetPackageQuery({ unitId, packageId: listed?.id }), { wrapper: TestProviders })
  expect(opened.result.current.data?.package).toEqual(listed)
})
