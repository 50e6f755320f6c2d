import type { IconComponent } from '@habitra/icons'
import { plainText, PressableOpacity, Typography, useTheme } from '@habitra/native-ui'
import { useWindowDimensions } from 'react-native'
import { useHelpCenter, type ArticleKey } from '../../../components/SupportChat'
import { useColorValues } from '../useColorValues'

interface HelpTopicCardProps {
  icon: IconComponent
  title: string
  articleKey: ArticleKey
}

/** Opens what the help centre has on a topic. */
export function HelpTopicCard({ icon: Icon, title, articleKey }: HelpTopicCardProps) {
  const { rounding } = useTheme()
  const { width } = useWindowDimensions()
  const { showArticle } = useHelpCenter()
  const hue = hues[articleKey] ?? 'teal'
  const strong = hue === 'turquoise' ? 700 : 900
  const { card, icon } = useColorValues({
    card: { light: `${hue}100`, dark: `${hue}${strong}` },
    icon: { light: `${hue}${strong}`, dark: `${hue}300` },
  })
  return (
    <PressableOpacity
      role="link"
      onPress={() => showArticle(articleKey)}
      style={{
        // The next card looks in from the side.
        width: Math.min(315, width - 44),
        flexDirection: 'row',
        alignItems: 'center',
        gap: 12,
        paddingHorizontal: 16,
        paddingVertical: 20,
        borderRadius: rounding.xxl,
        backgroundColor: card,
      }}
    >
      <Icon size={32} color={icon} />
      <Typography
        {...plainText}
        variation="semibold.title.five"
        style={{ flex: 1, minHeight: 40, textAlignVertical: 'center' }}
      >
        {title}
      </Typography>
    </PressableOpacity>
  )
}

const hues: Partial<Record<ArticleKey, string>> = {
  automationsScenesAndSchedules: 'turquoise',
  accessDoors: 'teal',
  hubAndNetwork: 'blue',
  deviceControls: 'indigo',
  appSettings: 'deepPurple',
}
