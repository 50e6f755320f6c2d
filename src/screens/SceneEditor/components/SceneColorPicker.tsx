import { Check } from '@habitra/icons'
import { useTheme } from '@habitra/native-ui'
import { View } from 'react-native'
import { useScene } from '../../../components/Scenes'
import { getInkOn, type scenesApi } from '../../../utils/scenes'
import { localeStrings } from '../strings'
import { ChoiceGrid } from './ChoiceGrid'

type Color = (typeof scenesApi.availableColors)[number]

export function SceneColorPicker({ colors }: { colors: readonly Color[] }) {
  const { scene, setColor } = useScene()
  return (
    <ChoiceGrid
      label={localeStrings.scene_color}
      options={colors}
      isSelected={({ colorChoice }) => colorChoice === scene.color}
      getLabel={({ name }) => name}
      onSelect={({ colorChoice }) => setColor(colorChoice)}
      style={{ marginTop: 40 }}
    >
      {(color, isSelected) => <SceneColorOption color={color} isSelected={isSelected} />}
    </ChoiceGrid>
  )
}

function SceneColorOption({ color, isSelected }: { color: Color; isSelected: boolean }) {
  const { shadows } = useTheme()
  return (
    <View
      style={{
        alignItems: 'center',
        justifyContent: 'center',
        width: 36,
        height: 36,
        borderRadius: 18,
        backgroundColor: color.colorChoice,
        ...shadows.xxs,
      }}
    >
      {isSelected && <Check color={getInkOn(color.colorChoice)} size={22} />}
    </View>
  )
}
