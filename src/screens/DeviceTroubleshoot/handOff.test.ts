/*
 * Checks the two texts that hand a device over to people: the HTML note of a support ticket and
 * the sentence of a service request. Both come from plain functions, so nothing is rendered, and a
 * fake crash reporter lets the reports be counted.
 */
import { toDevice } from '@habitra/device-kit/fixtures'
import { crashReporting } from '../../bridges/crashReporting/fake'
import { getServiceRequestParams } from './getServiceRequestParams'
import { formatTicketNote } from './Support/ticketNote'

/**
 * One device of a kind the app knows and, below, one whose type has to serve as its name:
 * `window_opener` becomes "Window Opener".
 */
const contact = toDevice('sensor_notification', { contact: 'false' }, { id: 12, name: 'Balcony', online: false })
const unknown = toDevice('window_opener', {}, { id: 13, online: false })

/**
 * Only the required fields, so that a test adds just what it is about.
 */
const note = {
  appVersion: '4.9.2',
  os: 'android',
  osVersion: '36',
  model: 'Pixel 9',
  preferredContactMethod: '',
  offlineDevices: [],
}

test('a ticket tells which devices fail and what was tried, and nothing that was not', () => {
  // `manualTest: false` has to appear as a failure and not vanish like a step that wasn't tried.
  const html = formatTicketNote({
    ...note,
    troubleshootDevice: contact,
    offlineDevices: [contact, unknown],
    remoteReboot: { status: 'failed' },
    manualReboot: true,
    manualTest: false,
    boxSync: { status: 'failed', errorCode: 500 },
  })
  expect(html).toContain('<li>Device Type: Contact Sensor</li><li>Device ID: 12</li><li>Online: False</li>')
  expect(html).toContain('<ul><li>Contact Sensor (12)</li><li>Window Opener (13)</li></ul>')
  // The order is that of the note, not of the arguments above.
  expect(html).toContain(
    '<li>Remote Hub reboot: Failed</li><li>Manual Hub reboot: Success</li>' +
      '<li>Physical device interaction: Failed</li><li>Hub Box Sync: Failed, 500</li>',
  )
  const bare = formatTicketNote(note)
  expect(bare).toContain('currently offline:</p><ul></ul></body>')
  // One phrase from each optional section: the device, the steps and the resident's notes.
  expect(bare).not.toMatch(/unsuccessfully|following steps|Notes/)
})

test('nothing that a resident or a phone is called becomes part of the document', () => {
  // One value goes in amid other text and one fills a paragraph; both have to come out escaped.
  const html = formatTicketNote({ ...note, model: '<img src=x>', message: '"a" & <b>' })
  expect(html).toContain('36 &lt;img src=x&gt;</p>')
  expect(html).toContain('<p>&quot;a&quot; &amp; &lt;b&gt;</p>')
})

test('a service request tells what the test has shown', () => {
  const offline = getServiceRequestParams(contact, 'TroubleshootSensorPhysicalTest')
  expect(offline).toEqual({
    objective_text:
      'The sensor "Balcony" appears to be offline. I am able to physically trigger the sensor but the app does not update.',
    from_troubleshooting: true,
  })
  // This name would go wrong if `$&` were read as a pattern or if `{name}` were filled a second
  // time.
  const named = getServiceRequestParams({ ...contact, name: '$& {name}' }, 'TroubleshootLowBatteryError')
  expect(named.objective_text).toMatch(/^The sensor "\$& \{name\}" appears to be online/)

  // Counted first, so that earlier reports don't matter. A sensor has no entry for a lock's test,
  // which gives an empty text and one more report.
  const before = crashReporting.state.reports.length
  expect(getServiceRequestParams(contact, 'TroubleshootLockSoundTest').objective_text).toBe('')
  expect(crashReporting.state.reports).toHaveLength(before + 1)
})
