import { act, renderHook } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { toDevice } from '@habitra/device-kit/fixtures'
import { DeviceConfig, type DeviceMenuBuilder } from './DeviceConfig'
import { deviceLabels } from './labels'
import type { DeviceRecord } from '../utils/records'

const lock = toDevice('entry_control', { locked: 'true' })
const thermostat = toDevice('thermostat', {})

test('what the host leaves out has a default, and what it gives replaces one whole', () => {
  const labels = { lock: { status: { locked: 'Shut' } } }
  const read = (props: object) =>
    renderHook(
      () => ({
        config: DeviceConfig.useConfig(),
        sizes: [DeviceConfig.useCardSize(), DeviceConfig.useCardSize(null), DeviceConfig.useCardSize('large')],
        ofLock: DeviceConfig.useDeviceStateOptions({ device: lock }),
        ofThermostat: DeviceConfig.useDeviceStateOptions({ device: thermostat }),
      }),
      {
        wrapper: ({ children }: PropsWithChildren) => (
          <DeviceConfig.Provider {...props}>{children}</DeviceConfig.Provider>
        ),
      },
    ).result.current

  expect(read({})).toEqual({
    config: { temperatureScale: 'fahrenheit', labels: deviceLabels },
    sizes: ['small', 'small', 'large'],
    ofLock: undefined,
    ofThermostat: { debounceMutation: 500, timeout: 5000, isBadgeStatic: false },
  })
  expect(read({ config: { labels }, deviceStateOptions: { lock: { timeout: 1 } } })).toMatchObject({
    config: { temperatureScale: 'fahrenheit', labels },
    ofLock: { timeout: 1 },
    ofThermostat: { timeout: 5000 },
  })
})

test("a device's own menu comes before that of its kind, and its button opens it", () => {
  const ofKind = jest.fn(() => ({ options: [{ label: 'Rename' }] }))
  const own = jest.fn(() => ({ options: [{ label: 'Report' }] }))
  const { result, rerender } = renderHook(
    ({ device, deviceMenu }: { device: DeviceRecord; deviceMenu?: DeviceMenuBuilder }) =>
      DeviceConfig.useDeviceMenu({ device, deviceMenu, deviceMenuProps: { buttonProps: { disabled: true } } }),
    {
      initialProps: { device: lock },
      wrapper: ({ children }: PropsWithChildren) => (
        <DeviceConfig.Provider deviceMenu={{ lock: ofKind }}>{children}</DeviceConfig.Provider>
      ),
    },
  )
  expect(result.current).toMatchObject({
    deviceMenu: { options: [{ label: 'Rename' }] },
    deviceMenuProps: { buttonProps: { 'aria-label': 'Front Door Menu', disabled: true } },
  })
  act(() => result.current?.deviceMenuProps.buttonProps.onToggle?.())
  expect(result.current?.deviceMenuProps.menuProps.visible).toBe(true)
  rerender({ device: lock, deviceMenu: own })
  expect(result.current?.deviceMenu).toEqual({ options: [{ label: 'Report' }] })
  rerender({ device: thermostat })
  expect(result.current).toBeUndefined()
})
