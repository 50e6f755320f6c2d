/*
 * Shows one row for each kind of outcome and opens the matching selection screen. The rows and
 * their order come from outcomeKinds, and the choices table gives each its title and target.
 * Nothing is written to the draft here; that happens on the screens that follow.
 */
import { ChevronRight } from '@habitra/icons'
import { ListItemTouchableContainer, ListItemValue, Typography, useTheme } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import { ScrollView } from 'react-native'
import { useHeaderLeftBack } from '../../components/HeaderOptions'
import type { AutomationRoutes, StackNavigation } from '../../components/navigation'
import { outcomeKinds, type OutcomeKind } from '../../utils/automations'
import { localeStrings, type english } from './strings'

/** Asks what the automation does: play a scene, or set devices. */
export function Outcomes() {
  const { spacing } = useTheme()
  const { navigate } = useNavigation<StackNavigation<AutomationRoutes>>()
  useHeaderLeftBack({})
  return (
    <ScrollView contentContainerStyle={{ gap: spacing.xxs }}>
      <Typography style={{ padding: spacing.md }}>{localeStrings.automation_outcome_explanation_text}</Typography>
      {outcomeKinds.map((kind) => {
        const { title, screen } = choices[kind]
        return <OutcomesSelectItem key={kind} title={localeStrings[title]} onPress={() => navigate(screen)} />
      })}
    </ScrollView>
  )
}

interface Choice {
  /**
   * A key into the strings, not the text itself, so the table can be built at module load while
   * the text is looked up at render.
   */
  title: keyof typeof english
  /**
   * These names must be routes of the stack, since they go straight to navigate.
   */
  screen: 'SceneEffectSelect' | 'DeviceEffectSelect'
}

/**
 * Typed by OutcomeKind, so a new kind doesn't compile until it has a row here.
 */
const choices: Record<OutcomeKind, Choice> = {
  scene_effects: { title: 'play_a_scene', screen: 'SceneEffectSelect' },
  device_attribute_effects: { title: 'set_a_device', screen: 'DeviceEffectSelect' },
}

function OutcomesSelectItem({ title, onPress }: { title: string; onPress: () => void }) {
  const { colors } = useTheme()
  return (
    <ListItemTouchableContainer
      role="button"
      onPress={onPress}
      rightDetail={<ChevronRight color={colors.primary} size={24} />}
    >
      <ListItemValue>{title}</ListItemValue>
    </ListItemTouchableContainer>
  )
}
