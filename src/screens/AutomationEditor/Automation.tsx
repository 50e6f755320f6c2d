/*
 * Draws the main page of the automation editor and ties the draft, the stored records and the
 * header together. The draft comes from useCurrentAutomation, and useStoredAutomation refreshes it
 * from the platform and reports whether its record is still there. The three settings sections
 * edit that same draft, while useAutomationSubmit supplies the save and remove actions. A null id
 * means that the automation is new, which decides whether there is anything to look up or to
 * delete.
 */
import { Check } from '@habitra/icons'
import { useTheme } from '@habitra/native-ui'
import { useRef } from 'react'
import { ScrollView } from 'react-native'
import { useCurrentAutomation } from '../../components/Automation'
import { PreventBackDialog, type PreventBackHandle } from '../../components/Dialogs'
import { DeleteFoot, HeaderSpinner, TriggerPageHeader } from '../../components/EditorPage'
import { useHeaderRightButton } from '../../components/HeaderOptions'
import { MissingScreen } from '../../components/MessageScreen'
import { useOfflineBannerContext } from '../../components/OfflineBanner'
import { useSafeContent } from '../../components/SafeSpace'
import { StartCover } from '../../components/SendingCover'
import { useAutomations, useGoneAutomations } from '../../hooks/automations'
import { useFreshStart } from '../../hooks/useFreshStart'
import { logEvent } from '../../utils/analytics'
import type { AutomationRecord } from '../../utils/automations'
import { a11y, common } from '../../utils/strings'
import { AutomationSettings } from './components/AutomationSettings'
import { OutcomeSettings } from './components/OutcomeSettings'
import { TriggerSettings } from './components/TriggerSettings'
import { automationDeletePressed } from './events'
import { localeStrings } from './strings'
import { useAutomationNavigation } from './useAutomationNavigation'
import { useAutomationSubmit } from './useAutomationSubmit'

/** The automation as a whole: what sets it off and what it does. Here it is saved and deleted. */
export function Automation() {
  const { colors, isDarkMode } = useTheme()
  const [{ id, name, hasUnsavedChanges }] = useCurrentAutomation()
  const { unavailableOffline } = useOfflineBannerContext()
  // One ref joins two parts: PreventBackDialog fills it with its handle, and useAutomationSubmit
  // receives it to reach that dialog. The dialog is therefore drawn in every state of the page,
  // also when the record is missing.
  const guard = useRef<PreventBackHandle>(null)
  const { stored, isReady, missing } = useStoredAutomation()
  const { isBusy, isValid, save, remove } = useAutomationSubmit(guard, stored)
  // The flag is true for a new automation, the case in which the scroll view has no DeleteFoot
  // below it.
  const content = useSafeContent({}, id === null)
  useAutomationNavigation()

  // The header is filled with the primary color in light mode and with a dark gray in dark mode,
  // so the title and the check mark take the inverse text color in the first case and the normal
  // one in the second.
  const titleColor = isDarkMode ? colors.textPrimary : colors.textPrimaryInverse
  // Null leaves the header without a save button while the draft isn't valid. During a save or
  // removal the button stays, but it is disabled and shows a spinner.
  useHeaderRightButton(
    isValid
      ? {
          icon: isBusy ? HeaderSpinner : Check,
          'aria-label': a11y.localeStrings.done_a11y_label,
          tintColor: titleColor,
          disabled: isBusy,
          onPress: () => unavailableOffline(save),
        }
      : null,
  )
  // A missing record replaces the settings and hides the delete foot. Otherwise StartCover gets
  // isReady, so that editing waits for the fresh copy.
  return (
    <>
      <TriggerPageHeader
        title={common.localeStrings.automation}
        titleColor={titleColor}
        header={name}
        name={name}
        color={isDarkMode ? colors.gray800 : colors.primary}
      />
      {missing ? (
        <MissingScreen text={common.localeStrings.record_gone} missing={missing} />
      ) : (
        <StartCover isReady={isReady}>
          <ScrollView style={{ flex: 1 }} contentContainerStyle={content}>
            <TriggerSettings disabled={isBusy} />
            <OutcomeSettings disabled={isBusy} />
            <AutomationSettings disabled={isBusy} />
          </ScrollView>
        </StartCover>
      )}
      {id !== null && !missing && (
        <DeleteFoot
          title={localeStrings.delete_this_automation}
          question={localeStrings.confirm_delete_automation}
          warning={localeStrings.confirm_dialog_text}
          disabled={isBusy}
          onPress={() => logEvent(automationDeletePressed)}
          onConfirm={remove}
        />
      )}
      <PreventBackDialog
        ref={guard}
        hasUnsavedChanges={hasUnsavedChanges}
        message={localeStrings.prevent_back_automation_dialog}
      />
    </>
  )
}

/** The editor opens with the list's copy of the automation, and goes on with what the platform holds. */
function useStoredAutomation() {
  const [automation, dispatch] = useCurrentAutomation()
  // Matches by id, so a draft with a null id finds no record and stored stays undefined for it.
  const find = (records: AutomationRecord[]) => records.find(({ id }) => id === automation.id)
  const automations = useAutomations()
  // A new automation has no id to look up, so the hook gets an empty list.
  const missing = useGoneAutomations(automation.id === null ? [] : [automation.id])
  const isUnread = missing.unread.length > 0
  const { record: records, isReady } = useFreshStart(automations, {
    isNew: automation.id === null,
    isUnread,
    // Puts the platform's copy into the draft in place of the list's older one. If the record
    // isn't among the fresh ones, the draft is left alone and isGone below takes over.
    onStart: (fresh) => {
      const stored = find(fresh)
      if (stored) dispatch({ type: 'COPY_FROM_SERVER', payload: { automation: stored } })
    },
  })
  const stored = records && find(records)
  // Somebody else may have deleted it since the list was read.
  const isGone = isReady && automation.id !== null && !stored
  // The condition covers both sides of the "or" before the "?" applies. With id 7 and fresh
  // records 3 and 5, isGone is true and the missing screen shows. A failed lookup counts just
  // until the editor is ready, so a later one doesn't take the page away from somebody who is
  // editing.
  return { stored, isReady, missing: isGone || (isUnread && !isReady) ? missing : undefined }
}
