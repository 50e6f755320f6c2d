import { NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Alert, Platform } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { appearance } from '../../../bridges/appearance/fake'
import { crashReporting } from '../../../bridges/crashReporting/fake'
import { resetBridges } from '../../../bridges/fakes'
import { imagePicker } from '../../../bridges/imagePicker/fake'
import { permissions } from '../../../bridges/permissions/fake'
import { PlatformProvider } from '../../../components/AppRoot'
import { DialogContextProvider } from '../../../components/DialogQueue'
import { TestProviders } from '../../../utils/testProviders'
import { CameraField } from './CameraField'

const CAMERA = 'android.permission.CAMERA'
const PHOTOS = 'android.permission.READ_EXTERNAL_STORAGE'
const photo = { uri: 'file:///photo.jpg', type: 'image/jpeg' }

const metrics = { frame: { x: 0, y: 0, width: 360, height: 800 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } }
const onImage = jest.fn()
const alert = jest.spyOn(Alert, 'alert').mockImplementation()
beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  resetBridges()
})

const field = (disabled = false) => (
  <SafeAreaProvider initialMetrics={metrics}>
    <NavigationContainer>
      <PlatformProvider>
        <TestProviders>
          <DialogContextProvider>
            <CameraField label="Photos" onImage={onImage} options={{ includeBase64: true }} disabled={disabled} />
          </DialogContextProvider>
        </TestProviders>
      </PlatformProvider>
    </NavigationContainer>
  </SafeAreaProvider>
)
async function show() {
  render(field())
  await act(async () => {})
}
const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })))
const pass = (time: number) => act(async () => jest.advanceTimersByTimeAsync(time))

test('a phone that lacks one of the two opens the other at once, and without both there is no field', async () => {
  imagePicker.state.result = { assets: [photo] }
  permissions.state.statuses = { [CAMERA]: 'unavailable' }
  await show()
  await press('Add Photo')
  expect(onImage).toHaveBeenCalledWith({ assets: [photo] })

  permissions.state.statuses = { [PHOTOS]: 'unavailable' }
  await show()
  await press('Add Photo')
  const size = { mediaType: 'photo', maxWidth: 1000, maxHeight: 1000, quality: 0.3, includeBase64: true }
  expect(imagePicker.state.opened).toEqual([
    { from: 'library', options: { ...size, selectionLimit: 1 } },
    { from: 'camera', options: size },
  ])

  permissions.state.statuses = { [CAMERA]: 'unavailable', [PHOTOS]: 'unavailable' }
  await show()
  expect(screen.queryByText('Photos')).toBeNull()
})

test("an answer without a photo changes nothing, and a failure is told in the app's colours and reported", async () => {
  appearance.setMode('dark')
  permissions.state.statuses = { [CAMERA]: 'unavailable' }
  await show()
  for (const result of [{ didCancel: true }, { assets: [] }, { errorCode: 'others', errorMessage: 'No room' }]) {
    imagePicker.state.result = result
    await press('Add Photo')
  }
  expect(onImage).not.toHaveBeenCalled()
  expect(alert.mock.calls).toEqual([
    ['Invalid Photo', expect.stringMatching(/try again\. No room$/), expect.anything(), { userInterfaceStyle: 'dark' }],
  ])
  expect(crashReporting.state.reports).toEqual([{ report: 'No room' }])
})

test('the phone asks once the drawer has gone, and a refusal leads to the settings', async () => {
  permissions.state.statuses = { [CAMERA]: 'blocked' }
  await show()
  await press('Add Photo')
  await press('Take photo')
  await pass(499)
  expect(permissions.state.requested).toEqual([])
  await pass(1)
  expect(permissions.state.requested).toEqual([CAMERA])
  const [title, , buttons] = alert.mock.lastCall ?? []
  expect(title).toBe('Permission Denied ')
  buttons?.find(({ text }) => text === 'OK')?.onPress?.()
  expect(permissions.state.settingsOpened).toBe(1)
  expect(imagePicker.state.opened).toEqual([])
})

test('the camera stays closed for a resident who has left the form meanwhile', async () => {
  await show()
  await press('Add Photo')
  await press('Take photo')
  screen.unmount()
  await pass(500)
  expect(imagePicker.state.opened).toEqual([])
})

test('while the form is sent, its photo stays the one that is sent, also when another comes late', async () => {
  permissions.state.statuses = { [CAMERA]: 'unavailable' }
  imagePicker.state.result = { assets: [photo] }
  await show()
  fireEvent.press(screen.getByRole('button', { name: 'Add Photo' }))
  screen.rerender(field(true))
  await pass(0)
  expect(imagePicker.state.opened).toHaveLength(1)
  expect(onImage).not.toHaveBeenCalled()
  expect(alert).toHaveBeenCalledWith('Photo Not Sent', expect.anything(), expect.anything(), expect.anything())
  await press('Add Photo')
  expect(imagePicker.state.opened).toHaveLength(1)
})

test.each([
  [32, 0],
  [33, 1],
])('from Android 13 on nobody is asked for the photos, or refuses them (API level %d)', async (version, ways) => {
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version)
  permissions.state.statuses = { [CAMERA]: 'unavailable', [PHOTOS]: 'blocked' }
  await show()
  await press('Add Photo')
  expect(imagePicker.state.opened).toHaveLength(ways)
})
