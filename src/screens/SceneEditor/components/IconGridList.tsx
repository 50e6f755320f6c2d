import { useTheme } from '@habitra/native-ui'
import { createElement } from 'react'
import { View } from 'react-native'
import { useScene } from '../../../components/Scenes'
import { getSceneIcon, qvxIconToReactComponent, unavaliableIcons } from '../../../components/Scenes/icons'
import { localeStrings } from '../strings'
import { ChoiceGrid } from './ChoiceGrid'

const icons = Object.keys(qvxIconToReactComponent).filter((name) => !unavaliableIcons.includes(name))

export default function IconGridList() {
  const { scene, setIcon } = useScene()
  return (
    <ChoiceGrid
      label={localeStrings.scene_icon}
      options={icons}
      isSelected={(name) => name === scene.icon}
      getLabel={(name) => name.replaceAll('_', '')}
      onSelect={setIcon}
      style={{ marginTop: 40, marginBottom: 48 }}
    >
      {(name, isSelected) => <IconGridListItem icon={name} isSelected={isSelected} />}
    </ChoiceGrid>
  )
}

function IconGridListItem({ icon, isSelected }: { icon: string; isSelected: boolean }) {
  const { colors, rounding } = useTheme()
  return (
    <View
      style={{
        alignItems: 'center',
        justifyContent: 'center',
        width: 36,
        height: 36,
        borderRadius: rounding.lg,
        backgroundColor: isSelected ? colors.primary : undefined,
      }}
    >
      {createElement(getSceneIcon(icon), {
        color: isSelected ? colors.textPrimaryInverse : colors.iconTier4,
        size: 32,
      })}
    </View>
  )
}
