/*
 * Asks for the automation's name and stores it in the draft, both for a new automation and for a
 * rename. Which of the two it is decides the title and the next screen: a rename returns to the
 * automation, a new one goes on to Triggers.
 */
import { useNavigation, useNavigationState } from '@react-navigation/native'
import { string } from 'yup'
import { useCurrentAutomation, type Automation } from '../../components/Automation'
import { NameForm } from '../../components/EditorPage'
import { useHeaderOptions } from '../../components/HeaderOptions'
import type { AutomationRoutes, StackNavigation } from '../../components/navigation'
import { hasOutcome } from '../../utils/automations'
import { a11y } from '../../utils/strings'
import { localeStrings } from './strings'
import { useShowAutomation } from './useAutomationNavigation'

/** Names the automation: the first step of a new one. */
export function Name() {
  const { navigate } = useNavigation<StackNavigation<AutomationRoutes>>()
  const showAutomation = useShowAutomation()
  const [automation, dispatch] = useCurrentAutomation()
  const isUpdating = isUpdatingName(automation)
  // From the automation as a whole the resident goes back to it, and loses nothing.
  const isFirstStep = useNavigationState(({ routes }) => routes[0]?.name === 'Name')
  useHeaderOptions({ title: isUpdating ? localeStrings.update_name : localeStrings.new_automation })

  const submit = (name: string) => {
    dispatch({ type: 'SET_NAME', payload: { name } })
    // The value comes from the render before the dispatch, so storing the name doesn't change the
    // branch taken here.
    if (isUpdating) showAutomation()
    else navigate('Triggers')
  }
  return (
    <NameForm
      initialName={automation.name}
      schema={string().required()}
      isNew={isFirstStep && !isUpdating}
      hasUnsavedChanges={automation.name !== ''}
      leaveMessage={localeStrings.prevent_back_automation_dialog}
      submitLabel={a11y.localeStrings.done_a11y_label}
      onSubmit={submit}
    />
  )
}

/**
 * An unsaved draft counts as a rename once it has a name, a cause and an outcome. One named
 * "Evening" with no cause is still in its first steps, while one with an id is a rename even if a
 * part was removed.
 */
const isUpdatingName = (automation: Automation) =>
  automation.id !== null ||
  (automation.name !== '' && automation.device_attribute_causes.length > 0 && hasOutcome(automation))
