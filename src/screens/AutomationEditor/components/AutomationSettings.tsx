import { TriggerListHeader, TriggerListItem } from '../../../components/EditorPage'
import { a11y, common } from '../../../utils/strings'
import { localeStrings } from '../strings'
import { useEditorRows } from './useEditorRows'

export function AutomationSettings({ disabled }: { disabled: boolean }) {
  const { automation, navigate, unavailableOffline } = useEditorRows()
  return (
    <>
      <TriggerListHeader>{localeStrings.automation_settings}</TriggerListHeader>
      <TriggerListItem
        title={common.localeStrings.name}
        subtitle={automation.name}
        accessibilityHint={a11y.localeStrings.automation_name_a11y_hint}
        disabled={disabled}
        onPress={() => unavailableOffline(() => navigate('Name'))}
      />
    </>
  )
}
