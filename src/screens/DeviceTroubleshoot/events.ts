/*
 * Defines the analytics events of the troubleshooting steps; nothing is sent from here. Events
 * with fixed words are constants, while those that name a hub or a kind of device are functions.
 * Where several buttons share an event name, a helper keeps their wording alike.
 */
import { analyticsEvent, type AnalyticsEvent } from '../../utils/analytics'

// `hub` is the hub's name, `kind` that of the device; a hub without a name is left unnamed.

export const troubleshootingRebootEvent = (hub = 'hub') =>
  analyticsEvent('troubleshooting_reboot', `Resident rebooted a ${hub}`, `Troubleshooting Reboot - ${hub}`)

/**
 * Takes the answer first, then the kind: 'Yes' and 'lock' give the element
 * `troubleshoot_confirmation_yes_lock`. The answer is lower-cased there but keeps its capital in
 * the description.
 */
const afterReboot = (answer: 'Yes' | 'No') => (kind: string) =>
  analyticsEvent(
    'troubleshooting_confirmation',
    `User clicked ${answer} Button on Troubleshoot Confirmation`,
    `Troubleshoot Confirmation - troubleshoot_confirmation_${answer.toLowerCase()}_${kind}`,
  )

export const troubleshootingYesRebootEvent = afterReboot('Yes')
export const troubleshootingNoRebootEvent = afterReboot('No')

/**
 * The default stands in for `undefined` only; an empty name would stay empty.
 */
export const troubleshootingResyncEvent = (hub = 'hub') =>
  analyticsEvent('troubleshooting_resync', `Resident resynced a ${hub}`, `Troubleshooting Resync - ${hub}`)

/**
 * The element is the same for both answers, and for the resync itself, so only the description
 * tells Yes from No.
 */
const afterResync =
  (answer: 'Yes' | 'No') =>
  (hub = 'hub') =>
    analyticsEvent(
      'troubleshooting_confirmation_resync',
      `User clicked ${answer} Button on Resync Confirmation`,
      `Troubleshooting Resync - ${hub}`,
    )

export const troubleshootingYesResyncEvent = afterResync('Yes')
export const troubleshootingNoResyncEvent = afterResync('No')

export const deviceChosenEvent = (kind: string) =>
  analyticsEvent(
    'troubleshooting_dashboard',
    'User clicked a list item on Troubleshooting Dashboard',
    `Troubleshooting Dashboard - troubleshoot_dashboard_${kind}`,
  )

/**
 * Has the same name as `manuallyRebootedEvent`; reports must go by the description or the element
 * to tell them apart.
 */
export const hubUnknownEvent: AnalyticsEvent = {
  name: 'troubleshooting_failedreboot',
  description: 'User clicked "I don\'t know where my hub is" button on Hub Manual Reboot',
  uiElement: 'Hub Manual Reboot - troubleshoot_reboothubunknown',
}

export const manuallyRebootedEvent: AnalyticsEvent = {
  name: 'troubleshooting_failedreboot',
  description: 'User clicked Next button on Hub Manual Reboot',
  uiElement: 'Hub Manual Reboot - troubleshoot_rebootfail',
}

export const serviceRequestEvent: AnalyticsEvent = {
  name: 'troubleshooting_service_request',
  description: 'A user taps "Contact Maintenance" button.',
  uiElement: 'troubleshooting_service_request_contact_maintenance',
}

/**
 * The element isn't derived from the button's words, so both have to be passed and kept in step by
 * hand.
 */
const contactChoice = (button: string, element: string) =>
  analyticsEvent(
    'troubleshooting_contact',
    `User clicked "${button}" Button on Support Contact`,
    `Support Contact - troubleshoot_contact_${element}`,
  )

/**
 * These labels are fixed English, so the events read the same whatever language the resident sees.
 */
export const contactMeEvent = contactChoice('Yes contact me', 'contactme')
export const notNowEvent = contactChoice('Not now', 'notnow')
export const callSupportEvent = contactChoice('Call Habitra Support', 'callhabitra')

/**
 * Logged after the mutation has resolved, so a ticket or note that failed leaves no such event.
 */
export const ticketCreatedEvent: AnalyticsEvent = {
  name: 'troubleshooting_createdticket',
  description: 'User submitted an Intercom chat request',
  uiElement: 'Form Submit - troubleshooting_createdticket',
}
