import { getPhoneSystem } from '@habitra/utils'
import { getDefaultStore } from 'jotai'
import { Platform } from 'react-native'
import { groupIdAtom, orgIdAtom } from '../../app/store/atoms/analytics'
import { analytics } from '../../bridges/analytics'
import { getLanguage } from '../localeStrings'
import { settings } from '../settings'
import type { AnalyticsEvent, AnalyticsFailureEvent } from './types'

const startedAt = String(new Date())

/** What every event tells beside its own: where and for whom the app runs. */
const getCommonParameters = () => ({
  platform: getPhoneSystem(),
  platform_version: Platform.Version,
  app_version: settings.appVersion,
  language: getLanguage(),
  timeStamp: startedAt,
  hb_org: getDefaultStore().get(orgIdAtom),
  hb_group: getDefaultStore().get(groupIdAtom),
})

/** Counts what a resident did. Extra parameters replace the usual ones of the same name. */
export function logEvent({ name, description, uiElement }: AnalyticsEvent, extra?: Record<string, unknown>) {
  analytics.logEvent(name, { description, ui_element: uiElement, ...getCommonParameters(), ...extra })
}

/** Counts a failure of an access-control service. */
export const logFailureEvent = ({ errorMessage, userId, propertyId, ...event }: AnalyticsFailureEvent) =>
  logEvent(event, { error_message: errorMessage, hb_user_id: userId, property_id: propertyId })
