import { Kabob } from '@habitra/icons'
import { Box, plainText, Pressable, PressableOpacity, Skeleton, Typography, useTheme } from '@habitra/native-ui'
import { StyleSheet, View } from 'react-native'
import { useOfflineBannerContext } from '../../components/OfflineBanner'
import { SceneIcon, useEditScene, usePlayScene } from '../../components/Scenes'
import { logEvent } from '../../utils/analytics'
import { getInkOn, type Scene } from '../../utils/scenes'
import { sceneEdited, scenePlayed } from './events'
import { localeStrings } from './strings'

/** One scene: a tap plays it, its corner opens the editor. */
export function SceneItemComponent({ item: scene }: { item: Scene }) {
  const { unavailableOffline } = useOfflineBannerContext()
  const play = usePlayScene(scenePlayed)
  const openEditor = useEditScene()
  const edit = () => {
    logEvent(sceneEdited)
    return openEditor(scene)
  }
  return <SceneCardV2 {...scene} onPress={() => play(scene)} onMorePress={() => unavailableOffline(edit)} />
}

interface SceneCardProps extends Pick<Scene, 'name' | 'icon' | 'color'> {
  onPress: () => void
  onMorePress: () => void
}

/** Two buttons side by side, as a screen reader can't reach one inside the other. */
function SceneCardV2({ name, icon, color, onPress, onMorePress }: SceneCardProps) {
  const { rounding, shadows, spacing } = useTheme()
  const ink = getInkOn(color)
  const { formatString, play_scene_a11y_label, edit_scene_a11y_label } = localeStrings
  return (
    <View style={[styles.tile, shadows.xxs, { borderRadius: rounding.xxl, backgroundColor: color }]}>
      <PressableOpacity
        role="button"
        aria-label={formatString(play_scene_a11y_label, name)}
        onPress={onPress}
        style={[StyleSheet.absoluteFill, styles.play, { borderRadius: rounding.xxl, padding: spacing.sm }]}
      >
        <SceneIcon name={icon} size={52} color={ink} />
        <Typography {...plainText} variation="semibold.body.medium" numberOfLines={1} style={{ color: ink }}>
          {name}
        </Typography>
      </PressableOpacity>
      <Pressable
        role="button"
        aria-label={formatString(edit_scene_a11y_label, name)}
        onPress={onMorePress}
        style={({ pressed }) => [styles.more, pressed && styles.pressed]}
      >
        <Kabob size={20} color={ink} />
      </Pressable>
    </View>
  )
}

export const LoadingSceneCard = () => (
  <Box style={[styles.tile, styles.loading]}>
    <Skeleton width={32} height={32} />
    <Skeleton textVariation="regular.body.medium" />
  </Box>
)

const styles = StyleSheet.create({
  // On the narrowest phones the icon and the name need more.
  tile: { aspectRatio: 1.5, minHeight: 100 },
  play: { alignItems: 'center', justifyContent: 'space-between' },
  more: { position: 'absolute', top: 0, right: 0, padding: 12, borderRadius: 22 },
  pressed: { backgroundColor: 'rgba(255, 255, 255, 0.2)' },
  loading: { justifyContent: 'space-between' },
})
