import { getTriggerDescription } from '../../../components/Automation'
import { EditorSection, TriggerListItem, TriggerSwipeableListItem } from '../../../components/EditorPage'
import { useGoneDevices, useUnitDevicesQuery } from '../../../hooks/devices'
import { useTemperatureScale } from '../../../hooks/temperatureScale'
import { a11y } from '../../../utils/strings'
import { localeStrings } from '../strings'
import { MissingRow } from './MissingRow'
import { UnreadRow } from './UnreadRow'
import { useEditorRows } from './useEditorRows'

export const TriggerSettings = (props: { disabled: boolean }) => (
  <EditorSection title={localeStrings.trigger}>
    <Trigger {...props} />
  </EditorSection>
)

function Trigger({ disabled }: { disabled: boolean }) {
  const { automation, dispatch, navigate, unavailableOffline, screenReaderEnabled } = useEditorRows()
  const temperatureScale = useTemperatureScale()
  const { data: devices, error, refetch } = useUnitDevicesQuery()
  const [cause] = automation.device_attribute_causes
  const { unread, isFetching, readAgain } = useGoneDevices(cause ? [cause.device_id] : [])
  const device = devices?.find(({ id }) => id === cause?.device_id)
  const remove = () => dispatch({ type: 'REMOVE_TRIGGER' })

  if (cause && !devices) return <UnreadRow hasFailed={Boolean(error)} onRetry={refetch} />
  if (unread.length > 0) return <UnreadRow hasFailed={!isFetching} onRetry={readAgain} />
  if (!device) {
    return (
      <>
        {cause && <MissingRow title={localeStrings.missing_device} disabled={disabled} onDelete={remove} />}
        <TriggerListItem
          title={localeStrings.add_automation_trigger}
          color="link"
          disabled={disabled}
          onPress={() => unavailableOffline(() => navigate('Triggers'))}
        />
      </>
    )
  }
  return (
    <TriggerSwipeableListItem
      title={device.name}
      subtitle={getTriggerDescription({ cause, device, temperatureScale })}
      accessibilityHint={a11y.localeStrings.edit_trigger_a11y_hint}
      screenReaderEnabled={screenReaderEnabled}
      disabled={disabled}
      onPress={() => unavailableOffline(() => navigate('Trigger', { device }))}
      onSwipe={() => unavailableOffline(remove)}
    />
  )
}
