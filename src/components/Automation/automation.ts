import { noOutcome, type AutomationRecord } from '../../utils/automations'

/** An automation while it is edited; what else the platform has stored of it stays as it is. */
export interface Automation extends Omit<AutomationRecord, 'id' | 'name'> {
  /** Null until the platform has stored it. */
  id: number | null
  name: string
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
