import { useKeptFocus, usePressEsc } from '@habitra/hooks'
import { Calendar, ChevronDown, ChevronUp, Information } from '@habitra/icons'
import { Button, plainText, Pressable, Typography, useTheme, VStack } from '@habitra/native-ui'
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useState, type ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { FrostedGlassBackground } from '../../components/FrostedGlassBackground'
import { HBTRScheduleIcon } from '../../components/HBTRScheduleIcon'
import type { RouteParams } from '../../components/navigation'
import { customFont } from '../../hooks/branding'
import { useCloseScreen } from '../../hooks/useCloseScreen'
import { useReaderStart } from '../../utils/screenReader'
import { common } from '../../utils/strings'
import { HBTRSchedules } from './components/HBTRSchedules'
import { HBTRSchedulesInfo } from './components/HBTRSchedulesInfo'
import { emitCreateSchedule } from './createScheduleEvent'
import { presetStrings } from './presetStrings'

/** Offers a schedule of one's own, or a look at those that the community recommends. */
export function CreateScheduleOptions() {
  const { colors, colorByMode, spacing } = useTheme()
  const closeScreen = useCloseScreen()
  const { top, bottom } = useSafeAreaInsets()
  const [isInfoShown, setInfoShown] = useState(false)
  const [isExpanded, setExpanded] = useState(false)
  // The keyboard goes on to the button that closes the information, and back to the one that opened it.
  const { area, notePress } = useKeptFocus()
  const showInfo = (isShown: boolean) => {
    notePress()
    setInfoShown(isShown)
  }
  const close = () => (isInfoShown ? showInfo(false) : closeScreen())
  usePressEsc(true, close)
  return (
    <View ref={isInfoShown ? area : undefined} style={{ flex: 1, justifyContent: 'flex-end' }}>
      <FrostedGlassBackground modal blurAmount={5} backgroundColor={colorByMode('white', 'gray925')} />
      <Pressable role="presentation" aria-hidden tabIndex={-1} onPress={close} style={StyleSheet.absoluteFill} />
      <ScrollView
        key={isInfoShown ? 'info' : 'options'} // Two pages: each begins at its top, with its own button.
        {...(isInfoShown && { role: 'group', 'aria-label': presetStrings.infoTitle })}
        style={{ flexGrow: 0 }}
        contentContainerStyle={{
          padding: spacing.md,
          paddingTop: top + spacing.md,
          paddingBottom: bottom + spacing.xxl,
        }}
      >
        {isInfoShown ? (
          <HBTRSchedulesInfo />
        ) : (
          <View ref={area}>
            <Options isExpanded={isExpanded} onToggle={() => setExpanded(!isExpanded)} onInfo={() => showInfo(true)} />
          </View>
        )}
        <Button
          variation="outlined"
          size="x-small"
          onPress={close}
          style={{
            alignSelf: 'center',
            marginTop: spacing.xxxl,
            borderWidth: 1,
            borderColor: colors.primary,
            borderRadius: spacing.xxl,
          }}
          textStyle={{ color: colors.primary }}
        >
          {common.localeStrings.close}
        </Button>
      </ScrollView>
    </View>
  )
}

interface OptionsProps {
  isExpanded: boolean
  onToggle: () => void
  onInfo: () => void
}

function Options({ isExpanded, onToggle, onInfo }: OptionsProps) {
  const { colors, spacing } = useTheme()
  const { goBack, isFocused } = useNavigation()
  const { schedules } = useRoute<RouteProp<RouteParams, 'CreateScheduleOptions'>>().params
  const create = () => {
    if (!isFocused()) return // Two taps ask for one schedule.
    emitCreateSchedule()
    goBack()
  }
  const Chevron = isExpanded ? ChevronUp : ChevronDown
  const texts = presetStrings
  return (
    <VStack spacing={spacing.xs}>
      <Typography
        ref={useReaderStart()}
        variation="bold.title.three"
        role="heading"
        aria-level={1}
        style={{ fontFamily: customFont('Rubik', '600') }}
      >
        {common.localeStrings.create_new}
      </Typography>
      <Option
        title={texts.customSchedule}
        description={texts.customScheduleDescription}
        icon={<Calendar size={24} color={colors.textTitle} />}
        onPress={create}
      />
      <Option
        title={texts.communityPreset}
        description={texts.communityPresetDescription}
        icon={<HBTRScheduleIcon />}
        rightDetail={<Chevron size={24} color={colors.primary} />}
        isExpanded={isExpanded}
        onPress={onToggle}
        onInfo={onInfo}
      />
      {isExpanded && <HBTRSchedules schedules={schedules} />}
    </VStack>
  )
}

interface OptionProps {
  title: string
  description: string
  icon: ReactNode
  rightDetail?: ReactNode
  isExpanded?: boolean
  onPress: () => void
  /** Makes a button of the title. It lies above the row's button: no button can stand in another. */
  onInfo?: () => void
}

function Option({ title, description, icon, rightDetail, isExpanded, onPress, onInfo }: OptionProps) {
  const { colors, rounding, spacing } = useTheme()
  const heading = (
    <Typography {...plainText} variation="semibold.title.five">
      {title}
    </Typography>
  )
  return (
    <View>
      <Pressable
        role="button"
        aria-label={`${title}, ${description}`}
        aria-expanded={isExpanded}
        onPress={onPress}
        style={({ pressed }) => ({
          flexDirection: 'row',
          alignItems: 'center',
          gap: spacing.sm,
          paddingVertical: spacing.sm,
          borderRadius: rounding.md,
          backgroundColor: pressed ? colors.skeletonPrimary : 'transparent',
        })}
      >
        <View style={{ width: 40, height: 40, alignItems: 'center', justifyContent: 'center' }}>{icon}</View>
        <View style={{ flex: 1, gap: spacing.xxs }}>
          <View style={{ opacity: onInfo ? 0 : 1 }}>{heading}</View>
          <Typography variation="regular.caption.large">{description}</Typography>
        </View>
        {rightDetail}
      </Pressable>
      {onInfo && (
        <Pressable
          role="button"
          aria-label={`${title}, ${presetStrings.infoTitle}`}
          onPress={onInfo}
          style={{
            position: 'absolute',
            top: spacing.sm,
            left: 40 + spacing.sm,
            flexDirection: 'row',
            alignItems: 'center',
            gap: spacing.xs,
          }}
        >
          {heading}
          <Information size={18} color={colors.textPrimary} />
        </Pressable>
      )}
    </View>
  )
}
