import { useTheme } from '@habitra/tokens'
import { ScrollView } from 'react-native'
import { useOwnTexts } from '../kitTexts'
import { PressableOpacity } from '../PressableOpacity'
import { Typography } from '../Typography'

export interface DirectoryAlphabetProps {
  alphabet: readonly string[]
  onPress: (index: number) => void
}

/** The letters at the side of a directory, each leading to its names. */
export function DirectoryAlphabet({ alphabet, onPress }: DirectoryAlphabetProps) {
  const { colorByMode } = useTheme()
  const { letters } = useOwnTexts(english, spanish)
  return (
    <ScrollView
      role="group"
      aria-label={letters}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={{ flexGrow: 0, maxWidth: 20, marginLeft: 8 }}
      contentContainerStyle={{ alignItems: 'center', paddingVertical: 16 }}
    >
      {alphabet.map((letter, index) => (
        <PressableOpacity
          key={letter}
          role="button"
          onPress={() => onPress(index)}
          style={{ width: 20, outlineOffset: -2 }} // The column would cut off the keyboard's ring.
        >
          <Typography style={{ color: colorByMode('gray600', 'gray400'), textAlign: 'center' }}>
            {letter.toUpperCase()}
          </Typography>
        </PressableOpacity>
      ))}
    </ScrollView>
  )
}

const english = { letters: 'Initials' }
const spanish = { letters: 'Iniciales' }
