/*
 * Builds the HTML note that goes with a support ticket. `formatTicketNote` puts the sections in
 * reading order, drops the empty ones and joins the rest into one body. Outside text enters the
 * markup through `paragraph`, `bold` and `list`, which escape it; what they return is already HTML
 * and must not go through them again.
 */
import type { DeviceRecord } from '@habitra/device-kit'
import { toStartCase } from '@habitra/utils'
import { findKind } from '../../../utils/troubleshooting'
import type { TroubleshootStepResult } from '../Troubleshoot'

interface TicketNote {
  /**
   * Here and in `manualReboot`, `undefined` means not tried, while `false` means tried without
   * success.
   */
  manualTest?: boolean
  manualReboot?: boolean
  remoteReboot?: TroubleshootStepResult
  boxSync?: TroubleshootStepResult
  /** The resident's own words. */
  message?: string
  appVersion: string
  os: string
  osVersion: string
  model: string
  /** Where the resident can be reached. */
  preferredContactMethod: string
  offlineDevices: readonly DeviceRecord[]
  troubleshootDevice?: DeviceRecord
}

/** What support should know, as one HTML document. Support reads English. */
export function formatTicketNote({ message, troubleshootDevice, offlineDevices, ...note }: TicketNote) {
  // `+` binds tighter than `&&`, so without a message both the heading and the paragraph of the
  // resident's notes are left out.
  const sections = [
    bold('This ticket was generated with the Habitra Resident app:'),
    paragraph(`Habitra App: ${note.appVersion}`),
    paragraph(`Phone Model / OS: ${note.os} ${note.osVersion} ${note.model}`),
    paragraph(`Requested Contact Method: ${note.preferredContactMethod}`),
    troubleshootDevice && getInAppTroubleshootingSection(troubleshootDevice),
    bold('The following devices are currently offline:'),
    list(offlineDevices.map((device) => `${getKindName(device)} (${device.id})`)),
    getStepsTakenSection(note),
    message && bold('Resident Notes:') + paragraph(message),
  ]
  // An empty device list still gives `<ul></ul>`, which is truthy, so the offline section stays
  // under its heading.
  return `<html><body>${sections.filter(Boolean).join('')}</body></html>`
}

const getInAppTroubleshootingSection = (device: DeviceRecord) =>
  bold('In-App Troubleshooting was performed for the following device(s) unsuccessfully:') +
  list([
    `Device Type: ${getKindName(device)}`,
    `Device ID: ${device.id}`,
    `Online: ${device.online ? 'True' : 'False'}`,
  ])

type Steps = Pick<TicketNote, 'remoteReboot' | 'manualReboot' | 'manualTest' | 'boxSync'>

function getStepsTakenSection({ remoteReboot, manualReboot, manualTest, boxSync }: Steps) {
  // The two booleans are compared with `undefined` because `false` is an outcome to report. A step
  // that wasn't tried yields `undefined` or `false` here, and the filter for strings drops both.
  const steps = [
    remoteReboot && `Remote Hub reboot: ${toOutcome(remoteReboot)}`,
    manualReboot !== undefined && `Manual Hub reboot: ${manualReboot ? 'Success' : 'Failed'}`,
    manualTest !== undefined && `Physical device interaction: ${manualTest ? 'Success' : 'Failed'}`,
    boxSync && `Hub Box Sync: ${toOutcome(boxSync)}`,
  ].filter((step) => typeof step === 'string')
  return steps.length ? bold('The Resident completed the following steps within the app:') + list(steps) : ''
}

/**
 * 'failed' with code 500 gives "Failed, 500"; without a code it gives "Failed".
 */
const toOutcome = ({ status, errorCode }: TroubleshootStepResult) =>
  [toStartCase(status), errorCode].filter(Boolean).join(', ')

/** "Contact Sensor"; for a device that the app doesn't know the platform's own name. */
export const getKindName = ({ type, attributes }: Pick<DeviceRecord, 'type' | 'attributes'>) =>
  toStartCase(findKind(type, attributes) ?? type)

const paragraph = (text: string) => `<p>${escape(text)}</p>`
const bold = (text: string) => `<p style="font-weight: bold;">${escape(text)}</p>`
const list = (items: readonly string[]) => `<ul>${items.map((item) => `<li>${escape(item)}</li>`).join('')}</ul>`

const entities: Partial<Record<string, string>> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
}
/**
 * One pass over the text, so the `&` of an inserted entity isn't escaped again: `<` becomes
 * `&lt;`, not `&amp;lt;`.
 */
const escape = (text: string) => text.replace(/[&<>"']/g, (character) => entities[character] ?? character)
