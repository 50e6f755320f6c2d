import { noOutcome, type AutomationBody, type AutomationRecord } from '../../utils/automations'

/** An automation while it is edited. */
export interface Automation extends AutomationBody, Pick<AutomationRecord, 'time_cause' | 'user_notification_effects'> {
  /** Null until the platform has stored it. */
  id: number | null
  /** Since it was loaded or saved. */
  hasUnsavedChanges: boolean
}

export const blankAutomation: Automation = {
  id: null,
  name: '',
  device_attribute_causes: [],
  time_cause: { repeat_on: [], time: '' },
  user_notification_effects: [],
  ...noOutcome,
  hasUnsavedChanges: true,
}
