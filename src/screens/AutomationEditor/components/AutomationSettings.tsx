/*
 * Shows the automation's name as a row that opens the Name screen, unless the editor is busy. The
 * press goes through unavailableOffline, as in the outcome rows, and the name is read from the
 * shared draft.
 */
import { EditorSection, TriggerListItem } from '../../../components/EditorPage'
import { a11y, common } from '../../../utils/strings'
import { localeStrings } from '../strings'
import { useEditorRows } from './useEditorRows'

export function AutomationSettings({ disabled }: { disabled: boolean }) {
  const { automation, navigate, unavailableOffline } = useEditorRows()
  return (
    <EditorSection title={localeStrings.automation_settings}>
      <TriggerListItem
        title={common.localeStrings.name}
        subtitle={automation.name}
        accessibilityHint={a11y.localeStrings.automation_name_a11y_hint}
        disabled={disabled}
        onPress={() => unavailableOffline(() => navigate('Name'))}
      />
    </EditorSection>
  )
}
