import { act, render, screen, waitFor } from '@testing-library/react-native'
import { residents, units, type Platform } from '../../../local-platform'
import { devicesQueryKey } from '../../utils/devices'
import { client } from '../../utils/queryClient'
import { enterHome, settled } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { AwayModeDisabledBanner } from './AwayModeDisabledBanner'

const unit_id = units.everything
let platform: Platform

beforeEach(async () => {
  platform = await enterHome(residents.ana, unit_id)
})

const endAwayMode = (read = false) => {
  const custom_data = { device_type: 'thermostat', caused_by: null }
  platform.addNotification({ unit_id, event_type: 'away_mode_disabled', custom_data, read })
}

const banner = () => screen.queryByText(/Away Mode has been overridden/)

test('an away mode that was ended long ago is not told of once a later end has been read', async () => {
  endAwayMode()
  endAwayMode(true)
  render(<AwayModeDisabledBanner />, { wrapper: TestProviders })
  await settled()
  expect(banner()).toBeNull()
})

test('an away mode that was set again is no longer told of as ended', async () => {
  endAwayMode()
  render(<AwayModeDisabledBanner />, { wrapper: TestProviders })
  await settled()
  expect(banner()).toBeTruthy()
  const thermostat = platform.world.units
    .find(({ id }) => id === unit_id)
    ?.devices.find(({ type }) => type === 'thermostat')
  Object.assign(thermostat ?? {}, { paused: true })
  await act(() => client.invalidateQueries({ queryKey: devicesQueryKey }))
  await waitFor(() => expect(banner()).toBeNull())
})
