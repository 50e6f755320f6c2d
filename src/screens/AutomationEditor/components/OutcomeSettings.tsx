/*
 * Draws the outcomes section of the editor from the draft. The first kind of outcome found picks
 * the component: one scene, a list of devices, or a row to add something. The draft holds ids, so
 * the scene and device components look up the records and must tell a record that is still being
 * read from one that is gone. Presses and swipes go through unavailableOffline, and removals are
 * dispatched to the shared draft.
 */
import { drawEach } from '@habitra/native-ui'
import type { ComponentType } from 'react'
import { View } from 'react-native'
import { getOutcomeDescription } from '../../../components/Automation'
import { EditorSection, TriggerListItem, TriggerSwipeableListItem } from '../../../components/EditorPage'
import { SceneIcon } from '../../../components/Scenes'
import { useGoneDevices, useUnitDevicesQuery } from '../../../hooks/devices'
import { useGoneScenes, useScenesByUnitQuery } from '../../../hooks/scenes'
import { useTemperatureScale } from '../../../hooks/temperatureScale'
import { getOutcomeKinds, type OutcomeKind } from '../../../utils/automations'
import { getInkOn } from '../../../utils/scenes'
import { a11y, common } from '../../../utils/strings'
import { localeStrings } from '../strings'
import { MissingRow } from './MissingRow'
import { UnreadRow } from './UnreadRow'
import { useEditorRows } from './useEditorRows'

interface SectionProps {
  disabled: boolean
}

export function OutcomeSettings(props: SectionProps) {
  // Undefined when the draft has no outcome yet, which leads to AddOutcome below.
  const [kind] = getOutcomeKinds(useEditorRows().automation)
  const Outcome = kind ? outcomes[kind] : AddOutcome
  return (
    <EditorSection title={localeStrings.outcomes}>
      <Outcome {...props} />
    </EditorSection>
  )
}

/**
 * The components are function declarations, which are hoisted, so the table can stand above them.
 * Its type asks for a component for each OutcomeKind.
 */
const outcomes: Record<OutcomeKind, ComponentType<SectionProps>> = {
  scene_effects: SceneOutcome,
  device_attribute_effects: DeviceOutcomes,
}

/**
 * Serves an empty section and also stands below a missing scene, so that another outcome can be
 * chosen at once.
 */
function AddOutcome({ disabled }: SectionProps) {
  const { navigate, unavailableOffline } = useEditorRows()
  return (
    <TriggerListItem
      title={common.localeStrings.add_an_outcome}
      color="link"
      disabled={disabled}
      onPress={() => unavailableOffline(() => navigate('Outcomes'))}
    />
  )
}

function SceneOutcome({ disabled }: SectionProps) {
  const { automation, dispatch, navigate, unavailableOffline, screenReaderEnabled } = useEditorRows()
  const { data: scenes, error, refetch } = useScenesByUnitQuery({ page: 1 })
  const { unread, isFetching, readAgain } = useGoneScenes(automation.scene_effects.map(({ scene_id }) => scene_id))
  // Looks at the first scene effect alone, as this section shows a single scene.
  const scene = scenes?.records.find(({ id }) => id === automation.scene_effects[0]?.scene_id)

  // Needs no payload, unlike the removal of a device outcome, which has to say which device.
  const remove = () => dispatch({ type: 'REMOVE_SCENE_OUTCOME' })

  // The order of these checks matters. Without the list, scene is undefined as well, and testing
  // that first would offer to delete a scene that simply hasn't been read.
  if (!scenes) return <UnreadRow hasFailed={Boolean(error)} onRetry={refetch} />
  // The list is there but the lookup of this scene hasn't settled, so it isn't called missing yet.
  // The row shows a failure once no request is running, and offers to read again.
  if (unread.length > 0) return <UnreadRow hasFailed={!isFetching} onRetry={readAgain} />
  if (!scene) {
    return (
      <>
        <MissingRow title={localeStrings.missing_scene} disabled={disabled} onDelete={remove} />
        <AddOutcome disabled={disabled} />
      </>
    )
  }
  // Pressing leads to Outcomes, not straight to the scenes, so the resident can also change to the
  // other kind of outcome. Swiping takes the scene out.
  return (
    <TriggerSwipeableListItem
      title={scene.name}
      icon={
        <View
          style={{
            alignItems: 'center',
            justifyContent: 'center',
            width: 24,
            height: 24,
            borderRadius: 12,
            backgroundColor: scene.color,
          }}
        >
          <SceneIcon name={scene.icon} size={16} color={getInkOn(scene.color)} />
        </View>
      }
      accessibilityHint={localeStrings.press_edit_scene}
      screenReaderEnabled={screenReaderEnabled}
      disabled={disabled}
      onPress={() => unavailableOffline(() => navigate('Outcomes'))}
      onSwipe={() => unavailableOffline(remove)}
    />
  )
}

function DeviceOutcomes({ disabled }: SectionProps) {
  const { automation, dispatch, navigate, unavailableOffline, screenReaderEnabled } = useEditorRows()
  const temperatureScale = useTemperatureScale()
  const { data: devices, error, refetch } = useUnitDevicesQuery()
  // Ids come from the effects, not from the devices, so those that no longer have a record are
  // looked up too.
  const chosen = automation.device_attribute_effects.map(({ device_id }) => device_id)
  const { gone, unread, isFetching, readAgain } = useGoneDevices(chosen)
  // Stands after the hooks, because they must run in the same order on each render.
  if (!devices) return <UnreadRow hasFailed={Boolean(error)} onRetry={refetch} />

  // One device can have several effects. With two effects on device 5 and one on device 8, the
  // list below gets two rows, and the first describes both of its effects together.
  const effectsOf = (id: number) => automation.device_attribute_effects.filter(({ device_id }) => device_id === id)
  // Rows follow the order of the unit's devices, not the order in which effects were added. An
  // effect whose device isn't in that list gets no row here; the gone and unread rows below
  // account for it. Inside this function the name hides the component table above.
  const outcomes = devices
    .map((device) => ({ device, effects: effectsOf(device.id) }))
    .filter(({ effects }) => effects.length > 0)
  // Takes an id and not a record, so it works for a device that is gone as well.
  const remove = (deviceId: number) => dispatch({ type: 'REMOVE_DEVICE_OUTCOME', payload: { deviceId } })
  // An unread device adds one row and leaves the others usable, whereas an unread scene takes the
  // place of the whole content.
  return (
    <>
      {drawEach(outcomes, ({ device, effects }) => (
        <TriggerSwipeableListItem
          key={device.id}
          title={device.name}
          subtitle={getOutcomeDescription({ device, effects, temperatureScale })}
          accessibilityHint={a11y.localeStrings.edit_outcome_a11y_hint}
          screenReaderEnabled={screenReaderEnabled}
          disabled={disabled}
          onPress={() => unavailableOffline(() => navigate('DeviceEffect', { device }))}
          onSwipe={() => unavailableOffline(() => remove(device.id))}
        />
      ))}
      {unread.length > 0 && <UnreadRow hasFailed={!isFetching} onRetry={readAgain} />}
      {gone.map((id) => (
        <MissingRow key={id} title={localeStrings.missing_device} disabled={disabled} onDelete={() => remove(id)} />
      ))}
      <TriggerListItem
        subtitle={common.localeStrings.add_an_outcome}
        color="primary"
        underline
        disabled={disabled}
        onPress={() => unavailableOffline(() => navigate('DeviceEffectSelect'))}
      />
    </>
  )
}
