import { Auto } from '@habitra/icons'
import {
  HStack,
  ListItemContainer,
  ListItemLoadingContainer,
  ListItemLoadingValue,
  plainText,
  PressableOpacity,
  Typography,
  useTheme,
} from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { useCurrentAutomation } from '../../components/Automation'
import { useOfflineBannerContext } from '../../components/OfflineBanner'
import { SceneIcon } from '../../components/Scenes'
import { logEvent } from '../../utils/analytics'
import { getInkOn } from '../../utils/scenes'
import { a11y } from '../../utils/strings'
import { automationEdited } from './events'
import type { AutomationEntry } from './useAutomationEntries'

/** One automation: a tap opens the editor. */
export function AutomationItemComponent({ item }: { item: AutomationEntry }) {
  const { navigate } = useNavigation()
  const { unavailableOffline } = useOfflineBannerContext()
  const [, dispatch] = useCurrentAutomation()
  const edit = () => {
    dispatch({ type: 'COPY_FROM_SERVER', payload: { automation: item.automation } })
    logEvent(automationEdited)
    navigate('AutomationsNavigator', { screen: 'Automation' })
  }
  return <AutomationCardV2 {...item} onPress={() => unavailableOffline(edit)} />
}

interface AutomationCardProps extends Pick<AutomationEntry, 'scene' | 'title' | 'subtitle'> {
  onPress: () => void
}

function AutomationCardV2({ scene, title, subtitle, onPress }: AutomationCardProps) {
  const { colors, rounding, shadows, spacing } = useTheme()
  return (
    <PressableOpacity
      role="button"
      accessibilityHint={a11y.localeStrings.edit_automation_a11y_label}
      onPress={onPress}
      // The list would cut off the keyboard's ring around the card: it shows inside and above it only.
      style={{ borderRadius: rounding.xxl, outlineOffset: -2 }}
    >
      <ListItemContainer
        leftDetail={
          scene ? (
            <View style={[shadows.xxs, { padding: 4, borderRadius: rounding.lg, backgroundColor: scene.color }]}>
              <SceneIcon name={scene.icon} size={24} color={getInkOn(scene.color)} />
            </View>
          ) : (
            <Auto size={32} color={colors.textSubtitle} />
          )
        }
        style={{
          zIndex: -1,
          paddingVertical: spacing.sm,
          borderWidth: 1,
          borderColor: colors.borderLow,
          borderRadius: rounding.xxl,
        }}
      >
        <View style={{ flex: 1, gap: 2 }}>
          <Typography {...plainText} variation="semibold.body.medium">
            {title}
          </Typography>
          {subtitle ? (
            <Typography variation="regular.caption.large" color="textSubtitle" numberOfLines={3}>
              {subtitle}
            </Typography>
          ) : null}
        </View>
      </ListItemContainer>
    </PressableOpacity>
  )
}

export function AutomationItemLoading() {
  const { spacing } = useTheme()
  return (
    <ListItemLoadingContainer>
      <HStack spacing={spacing.xs}>
        <ListItemLoadingValue width={48} />
        <ListItemLoadingValue />
      </HStack>
    </ListItemLoadingContainer>
  )
}
