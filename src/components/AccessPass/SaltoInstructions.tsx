/*
 * Explains how to use a Salto lock, behind an information button that sits next to the pass title.
 * The button and the sheet share one modal state: a press opens the drawer, and the drawer's
 * onClose puts it away. The sheet holds a title, one paragraph and a drawing made from theme
 * colours.
 */
import { useModalState } from '@habitra/hooks'
import { Information } from '@habitra/icons'
import { PressableOpacity, touchReach, Typography, useTheme } from '@habitra/native-ui'
import { View } from 'react-native'
import Svg, { Circle, Path, Rect } from 'react-native-svg'
import { BottomDrawer } from '../BottomDrawer'
import { localeStrings } from './strings'

/** A small button beside the title of a pass that takes some getting used to. */
export function SaltoInstructions() {
  const { colors } = useTheme()
  // Kept here and not in the pass, so opening the sheet doesn't render the card around it again.
  const { visible, onOpen, onClose } = useModalState()
  return (
    <>
      <PressableOpacity
        role="button"
        aria-label={localeStrings.salto_instructions_title}
        onPress={onOpen}
        style={{ ...touchReach(12), outlineColor: colors.gray050 }}
      >
        <Information size={20} color={colors.gray050} />
      </PressableOpacity>
      <SaltoInstructionsSheet isVisible={visible} onClose={onClose} />
    </>
  )
}

/**
 * The title serves twice, as the visible heading and as the drawer's accessible name.
 */
function SaltoInstructionsSheet({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) {
  const { salto_instructions_title, salto_instructions } = localeStrings
  return (
    <BottomDrawer visible={isVisible} onClose={onClose} aria-label={salto_instructions_title}>
      <View style={{ gap: 16 }}>
        <Typography variation="semibold.title.four" aria-level={2}>
          {salto_instructions_title}
        </Typography>
        <Typography>{salto_instructions}</Typography>
        <SaltoInstructionsIllustration />
      </View>
    </BottomDrawer>
  )
}

/** A phone on its way to the reader above a door's handle. */
function SaltoInstructionsIllustration() {
  const { colors, colorByMode } = useTheme()
  // Shared by most of the outlines. What follows the spread wins, so the door handle keeps the
  // colour and round ends but is 10 wide instead of 2.
  const line = { stroke: colors.textCaption, strokeWidth: 2, strokeLinecap: 'round' } as const
  return (
    <Svg width={200} height={140} viewBox="0 0 200 140" fill="none" style={{ alignSelf: 'center' }}>
      <Rect x={116} y={6} width={44} height={128} rx={10} {...line} fill={colorByMode('gray085', 'gray800')} />
      <Rect x={123} y={14} width={30} height={46} rx={6} fill={colors.black} />
      <Circle cx={138} cy={37} r={5} stroke={colors.gray300} strokeWidth={2} />
      <Path d="M138 92h48" {...line} strokeWidth={10} />
      <Circle cx={138} cy={92} r={9} {...line} fill={colorByMode('gray300', 'gray600')} />
      <Rect x={20} y={8} width={42} height={78} rx={8} {...line} fill={colors.primary} />
      <Path d="M36 78h10" stroke={colors.primaryInverse} strokeWidth={2} strokeLinecap="round" />
      <Path d="M74 37h30M96 29l8 8-8 8" {...line} />
    </Svg>
  )
}
