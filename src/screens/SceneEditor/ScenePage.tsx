import { Check } from '@habitra/icons'
import { drawEach, HStack, plainText, Typography, useTheme } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import { useRef } from 'react'
import { ScrollView, View } from 'react-native'
import { PreventBackDialog, type PreventBackHandle } from '../../components/Dialogs'
import {
  DeleteFoot,
  EditorSection,
  HeaderSpinner,
  TriggerListHeader,
  TriggerListItem,
  TriggerPageHeader,
  TriggerSwipeableListItem,
} from '../../components/EditorPage'
import { useHeaderRightButton } from '../../components/HeaderOptions'
import type { SceneRoutes, StackNavigation } from '../../components/navigation'
import { MissingScreen } from '../../components/MessageScreen'
import { useScreenReaderEnabled } from '../../components/NavigationHeader'
import { useOfflineBannerContext } from '../../components/OfflineBanner'
import { useSafeContent } from '../../components/SafeSpace'
import { SceneIcon, useScene } from '../../components/Scenes'
import { StartCover } from '../../components/SendingCover'
import { customFont } from '../../hooks/branding'
import { useGoneScenes, useScenesByUnitQuery } from '../../hooks/scenes'
import { useTemperatureScale } from '../../hooks/temperatureScale'
import { useFreshStart } from '../../hooks/useFreshStart'
import { getHumanReadableDeviceOutcome } from '../../utils/deviceOutcomes'
import { getInkOn, type Scene } from '../../utils/scenes'
import { a11y, common } from '../../utils/strings'
import { useUnitId } from '../../utils/units'
import { localeStrings } from './strings'
import { useSceneInHome } from './useSceneInHome'
import { useSceneRequests } from './useSceneRequests'

/** The scene as a whole: what it sets and how it looks. Here it is saved and deleted. */
export function ScenePage() {
  const { scene, hasUnsavedChanges, resetScene } = useScene()
  const ink = getInkOn(scene.color)
  const { unavailableOffline } = useOfflineBannerContext()
  const guard = useRef<PreventBackHandle>(null)
  const { isReady, missing } = useStoredScene()
  const { isBusy, save, remove } = useSceneRequests(guard)
  const content = useSafeContent({}, scene.id === undefined)

  useHeaderRightButton(
    hasUnsavedChanges
      ? {
          icon: isBusy ? HeaderSpinner : Check,
          'aria-label': a11y.localeStrings.done_a11y_label,
          tintColor: ink,
          disabled: isBusy,
          onPress: () => unavailableOffline(save),
        }
      : null,
  )
  return (
    <>
      <TriggerPageHeader
        title={common.localeStrings.scenes}
        titleColor={ink}
        header={<SceneTitle />}
        name={scene.name}
        color={scene.color}
      />
      {missing ? (
        <MissingScreen text={common.localeStrings.record_gone} missing={missing} />
      ) : (
        <>
          <TriggerListHeader>{localeStrings.set_the_scene}</TriggerListHeader>
          <StartCover isReady={isReady}>
            <ScrollView style={{ flex: 1 }} contentContainerStyle={content}>
              <EditorSection>
                <Outcomes disabled={isBusy} />
              </EditorSection>
              <Settings disabled={isBusy} />
            </ScrollView>
          </StartCover>
        </>
      )}
      {scene.id !== undefined && !missing && (
        <DeleteFoot
          title={localeStrings.delete_scene}
          question={localeStrings.delete_scene_confirm_title}
          warning={localeStrings.delete_scene_confirm_text}
          disabled={isBusy}
          onConfirm={remove}
        />
      )}
      <PreventBackDialog
        ref={guard}
        hasUnsavedChanges={hasUnsavedChanges}
        message={localeStrings.create_scene_prevent_back}
        onConfirm={resetScene}
      />
    </>
  )
}

/** The editor opens with the list's copy of the scene, and goes on with what the platform holds. */
function useStoredScene() {
  const { scene, setSceneFromApi } = useScene()
  const unitId = useUnitId()
  const find = ({ records }: { records: Scene[] }) => records.find(({ id }) => id === scene.id)
  const scenes = useScenesByUnitQuery({ page: 1 })
  const missing = useGoneScenes(scene.id === undefined ? [] : [scene.id])
  const isUnread = missing.unread.length > 0
  const { record: page, isReady } = useFreshStart(scenes, {
    isNew: scene.id === undefined,
    isUnread,
    onStart: (fresh) => {
      const stored = find(fresh)
      if (stored) setSceneFromApi(stored, unitId)
    },
  })
  // Somebody else may have deleted the scene since the list was read.
  const isGone = isReady && scene.id !== undefined && !(page && find(page))
  return { isReady, missing: isGone || (isUnread && !isReady) ? missing : undefined }
}

function SceneTitle() {
  const { spacing } = useTheme()
  const { scene } = useScene()
  const ink = getInkOn(scene.color)
  return (
    <HStack align="center" spacing={spacing.xs} style={{ maxWidth: '100%', paddingHorizontal: spacing.md }}>
      <SceneIcon name={scene.icon} color={ink} size={32} />
      <Typography
        {...plainText}
        variation="semibold.title.two"
        numberOfLines={1}
        style={{ flexShrink: 1, color: ink, fontFamily: customFont('Rubik', '600') }}
      >
        {scene.name}
      </Typography>
    </HStack>
  )
}

interface SectionProps {
  /** While a request runs: a change made then would count as saved. */
  disabled: boolean
}

function Outcomes({ disabled }: SectionProps) {
  const { navigate } = useNavigation<StackNavigation<SceneRoutes>>()
  const { removeDeviceOutcome } = useScene()
  const { devices } = useSceneInHome()
  const { unavailableOffline } = useOfflineBannerContext()
  const temperatureScale = useTemperatureScale()
  const screenReaderEnabled = useScreenReaderEnabled()
  return (
    <>
      {drawEach(devices, ({ device, attributes }) => (
        <TriggerSwipeableListItem
          key={device.id}
          title={device.name}
          subtitle={getHumanReadableDeviceOutcome(device.type, attributes, temperatureScale)}
          accessibilityHint={a11y.localeStrings.edit_trigger_a11y_hint}
          screenReaderEnabled={screenReaderEnabled}
          disabled={disabled}
          onPress={() => unavailableOffline(() => navigate('DeviceOutcome', { device, attributes }))}
          onSwipe={() => unavailableOffline(() => removeDeviceOutcome(device.id))}
        />
      ))}
      <TriggerListItem
        subtitle={localeStrings.add_a_device}
        underline
        disabled={disabled}
        onPress={() => unavailableOffline(() => navigate('DeviceList'))}
      />
    </>
  )
}

function Settings({ disabled }: SectionProps) {
  const { colors } = useTheme()
  const { navigate } = useNavigation<StackNavigation<SceneRoutes>>()
  const { scene } = useScene()
  const { unavailableOffline } = useOfflineBannerContext()
  const open = (page: 'SceneName' | 'SceneIcon') => () => unavailableOffline(() => navigate(page))
  const { edit_scene_name_a11y_label, edit_scene_color_a11y_label, edit_scene_icon_a11y_label } = a11y.localeStrings
  return (
    <>
      <TriggerListHeader>{localeStrings.scene_settings}</TriggerListHeader>
      <TriggerListItem
        title={common.localeStrings.name}
        subtitle={scene.name}
        accessibilityHint={edit_scene_name_a11y_label}
        disabled={disabled}
        onPress={open('SceneName')}
      />
      <TriggerListItem
        subtitle={localeStrings.scene_color}
        icon={<View style={{ width: 24, height: 24, borderRadius: 12, backgroundColor: scene.color }} />}
        accessibilityHint={edit_scene_color_a11y_label}
        disabled={disabled}
        onPress={open('SceneIcon')}
      />
      <TriggerListItem
        subtitle={localeStrings.scene_icon}
        icon={<SceneIcon name={scene.icon} color={colors.primary} size={26} />}
        accessibilityHint={edit_scene_icon_a11y_label}
        disabled={disabled}
        onPress={open('SceneIcon')}
      />
    </>
  )
}
