import { useModalState, usePressEsc, type ModalState } from '@habitra/hooks'
import { Close } from '@habitra/icons'
import { Button, Pressable, Typography, useTheme } from '@habitra/native-ui'
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { ScrollView, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useCloseScreen } from '../../hooks/useCloseScreen'
import type { RouteParams } from '../../components/navigation'
import { useReaderStart } from '../../utils/screenReader'
import { common } from '../../utils/strings'
import { SkipTourDialog } from '../AppTour'
import { useMarkSeen } from './seen'
import { localeStrings } from './strings'
import { useFeatureHighlightScreenContentProps } from './useFeatureHighlightScreenContentProps'

/** Announces something new, once, in a sheet over the dashboard. */
export function FeatureHighlightScreen() {
  const { type } = useRoute<RouteProp<RouteParams, 'FeatureHighlight'>>().params
  const { addListener } = useNavigation()
  const { colors, colorByMode, spacing } = useTheme()
  const { bottom } = useSafeAreaInsets()
  const { artwork, title, subtitle, description, handleShowMe, isTour } = useFeatureHighlightScreenContentProps(type)

  // Whichever way it closes, the phone's or the browser's back button included.
  const markSeen = useEffectEvent(useMarkSeen(type))
  useEffect(() => addListener('beforeRemove', () => markSeen()), [addListener])

  const handleClose = useCloseScreen()
  const skipDialog = useModalState()
  usePressEsc(!skipDialog.visible, handleClose)
  return (
    <View style={{ flex: 1 }}>
      <CloseArea onPress={handleClose} />
      <ScrollView
        style={{ flexGrow: 0, backgroundColor: colors.backgroundRaised }}
        contentContainerStyle={{
          alignItems: 'center',
          gap: spacing.md,
          paddingTop: spacing.xl,
          paddingHorizontal: spacing.xl,
          paddingBottom: spacing.xl + bottom,
        }}
      >
        {artwork}
        <Typography
          weight="semibold"
          style={{ color: colorByMode('gray600', 'gray400'), textAlign: 'center', textTransform: 'uppercase' }}
        >
          {title}
        </Typography>
        <Typography
          ref={useReaderStart()}
          role="heading"
          aria-level={1}
          variation="semibold.title.three"
          style={{ textAlign: 'center' }}
        >
          {subtitle}
        </Typography>
        <Typography color="textTitle" style={{ textAlign: 'center' }}>
          {description}
        </Typography>
        <Button onPress={handleShowMe}>{localeStrings.show_me_caps}</Button>
        {isTour && <SkipButton dialog={skipDialog} onSkip={handleClose} />}
      </ScrollView>
    </View>
  )
}

/** The dashboard shows through it. */
function CloseArea({ onPress }: { onPress: () => void }) {
  const { spacing } = useTheme()
  const { top } = useSafeAreaInsets()
  return (
    <Pressable
      role="button"
      aria-label={common.localeStrings.close}
      onPress={onPress}
      style={{
        flexGrow: 1,
        flexShrink: 0,
        justifyContent: 'flex-end',
        alignItems: 'center',
        paddingTop: top + spacing.md,
        paddingBottom: spacing.md,
        backgroundColor: 'rgba(0, 0, 0, 0.5)',
        outlineOffset: -4,
      }}
    >
      <Close size={24} color="white" />
    </Pressable>
  )
}

function SkipButton({ dialog: { visible, onOpen, onClose }, onSkip }: { dialog: ModalState; onSkip: () => void }) {
  const { colors } = useTheme()
  return (
    <>
      <Button variation="plain" onPress={onOpen} textStyle={{ color: colors.primary, textDecorationLine: 'underline' }}>
        {common.localeStrings.skip}
      </Button>
      <SkipTourDialog
        visible={visible}
        onClose={onClose}
        onConfirm={() => {
          onClose()
          onSkip()
        }}
      />
    </>
  )
}
