import { useOneAtATime } from '@habitra/hooks'
import type { RefObject } from 'react'
import { blankAutomation, useCurrentAutomation, type Automation } from '../../components/Automation'
import type { PreventBackHandle } from '../../components/Dialogs'
import { useCreateAutomation, useDeleteAutomation, useUpdateAutomation } from '../../hooks/automations'
import { useEdits } from '../../hooks/useEdits'
import { logEvent } from '../../utils/analytics'
import { hasOutcome, type AutomationBody, type AutomationRecord } from '../../utils/automations'
import { removeIrrelevantAttributeEffects } from '../../utils/deviceOutcomes'
import { useUnitId } from '../../utils/units'
import { automationSaved } from './events'

/**
 * Saves and deletes the automation that is being edited, of which `stored` is what the editor began with. After a success
 * the editor closes, unless it is gone by then.
 */
export function useAutomationSubmit(editor: RefObject<PreventBackHandle | null>, stored: AutomationRecord | undefined) {
  const unitId = useUnitId()
  const [automation, dispatch] = useCurrentAutomation()
  const id = automation.id ?? undefined
  const { mutateAsync: create, isPending: isCreating } = useCreateAutomation(unitId)
  const { mutateAsync: update, isPending: isUpdating } = useUpdateAutomation(unitId, id)
  const { mutateAsync: deleteAutomation, isPending: isDeleting } = useDeleteAutomation(unitId, id)
  const toEdit = useEdits(toBody({ ...blankAutomation, ...stored }))
  const isValid = isValidAutomationForSubmit(automation)

  const run = async (request: Promise<unknown>) => {
    try {
      await request
    } catch {
      return // The mutation has told the resident, who can try again.
    }
    // Whoever has left may be editing another automation by now.
    if (!editor.current) return
    dispatch({ type: 'MARK_AS_SAVED' })
    editor.current.leave()
  }

  const save = useOneAtATime(isValid, () => {
    logEvent(automationSaved)
    const data = toBody(automation)
    return run(id === undefined ? create(data) : update(toEdit(data)))
  })
  const remove = () => (id === undefined ? undefined : run(deleteAutomation()))
  return { isBusy: isCreating || isUpdating || isDeleting, isValid, save, remove }
}

const isValidAutomationForSubmit = (automation: Automation) =>
  automation.hasUnsavedChanges &&
  automation.device_attribute_causes.length > 0 &&
  hasOutcome(automation) &&
  automation.name !== ''

/** The record may have further members, which the platform refuses. */
const toBody = ({
  name,
  device_attribute_causes,
  device_attribute_effects,
  scene_effects,
}: AutomationBody): AutomationBody => ({
  name,
  device_attribute_causes,
  device_attribute_effects: withoutIrrelevant(device_attribute_effects),
  scene_effects,
})

/** Each device's outcome is judged by its own mode; what remains keeps its order. */
function withoutIrrelevant(effects: AutomationBody['device_attribute_effects']) {
  const kept = new Set(
    effects.flatMap(({ device_id: id }) =>
      removeIrrelevantAttributeEffects(effects.filter(({ device_id }) => device_id === id)),
    ),
  )
  return effects.filter((effect) => kept.has(effect))
}
