/*
 * Shows the unit's scenes as a radio group in which one can be chosen. The caller owns the
 * selection; this component passes it to the rows through a context, together with the tab index
 * that useRadioKeys works out. The rows read that context, so FlatList needs nothing but the
 * scenes and a fixed row component. Each row is painted in its scene's color.
 */
import { FlatList, ListEmptyComponent, Typography, plainText, useRadioKeys, useTheme } from '@habitra/native-ui'
import { useQueryRefresh } from '@habitra/hooks'
import { createContext, useContext } from 'react'
import { View } from 'react-native'
import { ChoiceRow } from '../../../components/FormFields'
import { useSafeContent } from '../../../components/SafeSpace'
import { SceneIcon } from '../../../components/Scenes'
import { useScenesByUnitQuery } from '../../../hooks/scenes'
import { getInkOn, type Scene } from '../../../utils/scenes'
import { localeStrings } from '../strings'
import { LoadingRow } from './LoadingRow'

interface SceneListProps {
  /**
   * Undefined means that nothing is chosen, and then no row is marked as selected.
   */
  selectedScene: Scene | undefined
  setSelectedScene: (scene: Scene) => void
}

interface Choice extends SceneListProps {
  /**
   * Takes the row's position in the list, so it must be the same index that start below is counted
   * in.
   */
  getTabIndex: (index: number) => 0 | -1 | undefined
}

/** The rows keep their identity, and with it the keyboard's place, when another scene is chosen. */
const ChoiceContext = createContext<Choice | undefined>(undefined)

/** The unit's scenes, one of which can be chosen. */
export function SceneList({ selectedScene, setSelectedScene }: SceneListProps) {
  const { spacing } = useTheme()
  const scenes = useScenesByUnitQuery({ page: 1 })
  // Empty until the first answer arrives; isLoading tells that state from a unit without scenes.
  const records = scenes.data?.records ?? []
  // findIndex gives -1 when nothing is chosen or the scene isn't in the list, and Math.max turns
  // that into 0. With the third scene chosen, start is 2; with none, the first row is the starting
  // point for the keys.
  const start = Math.max(
    records.findIndex(({ id }) => id === selectedScene?.id),
    0,
  )
  const { groupRef, getTabIndex } = useRadioKeys({ start })
  // useSafeContent is a hook called inside this JSX, so an early return placed above would change
  // the order of hooks between renders.
  return (
    <ChoiceContext value={{ selectedScene, setSelectedScene, getTabIndex }}>
      <View ref={groupRef} role="radiogroup" aria-label={localeStrings.choose_a_scene} style={{ flex: 1 }}>
        <FlatList
          {...useQueryRefresh(scenes)}
          data={records}
          isLoading={!scenes.data}
          error={scenes.error}
          ItemComponent={SceneItem}
          LoadingItemComponent={LoadingRow}
          itemSeparators={false}
          ListHeaderComponent={null}
          ListEmptyComponent={<ListEmptyComponent title={localeStrings.no_scenes} />}
          totalRecords={scenes.data?.total_records ?? 0}
          totalPages={scenes.data?.total_pages ?? 1}
          contentContainerStyle={useSafeContent({ padding: spacing.md, paddingBottom: 0 })}
        />
      </View>
    </ChoiceContext>
  )
}

function SceneItem({ item, index }: { item: Scene; index: number }) {
  const { spacing } = useTheme()
  // Worked out from the scene's color, since that color is the row's background; the icon and the
  // name share it.
  const ink = getInkOn(item.color)
  // Undefined outside a SceneList. The optional chaining below then leaves the row unselected, and
  // pressing it does nothing.
  const choice = useContext(ChoiceContext)
  return (
    <ChoiceRow
      label={item.name}
      selected={choice?.selectedScene?.id === item.id}
      onSelect={() => choice?.setSelectedScene(item)}
      tabIndex={choice?.getTabIndex(index)}
      leftDetail={<SceneIcon name={item.icon} size={24} color={ink} />}
      touchableStyle={{ marginBottom: spacing.xxs }}
      style={{ paddingVertical: spacing.md, backgroundColor: item.color }}
    >
      <Typography {...plainText} variation="semibold.body.medium" style={{ color: ink }}>
        {item.name}
      </Typography>
    </ChoiceRow>
  )
}
