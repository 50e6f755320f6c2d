import { resetBridges } from '../bridges/fakes'
import { keyValueStore } from '../bridges/keyValueStore/fake'
import { secureStore } from '../bridges/secureStore/fake'
import { fetchBiometricsPreferences } from './biometrics'

beforeEach(resetBridges)

test.each([
  ['no biometry', null, {}, false, false],
  ['biometry that the app does not know', 'Iris', { biometric: 'true' }, false, false],
  ['nothing chosen', 'FaceID', {}, null, true],
  ['refused once', 'FaceID', { biometric: '', biometricPromptCount: '1' }, null, true],
  ['refused twice', 'FaceID', { biometricPromptCount: '2' }, null, false],
  ['never to be asked again', 'FaceID', { biometricPromptCount: 'disabled' }, null, false],
  ['turned on', 'Fingerprint', { biometric: 'true' }, true, false],
  ['turned off', 'TouchID', { biometric: 'false' }, false, false],
])('%s', async (_why, type, stored, biometricsEnabled, shouldAskUser) => {
  secureStore.state.biometryType = type
  Object.entries(stored).forEach(([key, text]) => keyValueStore.state.entries.set(key, text))
  expect(await fetchBiometricsPreferences()).toMatchObject({ biometricsEnabled, shouldAskUser })
})

test('a phone that fails to say what it knows its owner by counts as one without biometry', async () => {
  jest.spyOn(secureStore, 'getSupportedBiometryType').mockRejectedValueOnce(new Error('E_SUPPORTED_BIOMETRY_ERROR'))
  expect(await fetchBiometricsPreferences()).toMatchObject({ supportsBiometry: false, biometricsEnabled: false })
})
