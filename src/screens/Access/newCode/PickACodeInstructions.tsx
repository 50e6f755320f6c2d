/*
 * Shows the two rules for a code with an example picture each, then leads on to the screen where
 * it is typed. The continue button goes there directly if the route brought a required length, and
 * otherwise opens the length dialog first. Either path ends in enter, which hands over the old
 * access item and the number of digits.
 */
import { useModalState } from '@habitra/hooks'
import { Button, Typography, useTheme } from '@habitra/native-ui'
import { StackActions, useRoute, type RouteProp } from '@react-navigation/native'
import { ScrollView, View } from 'react-native'
import type { MyAccessRoutes } from '../../../components/navigation'
import { ScreenFoot } from '../../../components/ScreenFoot'
import { common } from '../../../utils/strings'
import { CodeLengthDialog } from './CodeLengthDialog'
import { SameCodeExampleIllustration, SequentialCodeExampleIllustration } from './examples'
import { localeStrings } from './strings'
import { useGoOn } from './useGoOn'

/** Milliseconds until the dialog has gone for certain. */
const DIALOG_GONE_AFTER = 500

/** What a code may not be like. The platform sees to it. */
export function PickACodeInstructions() {
  const { spacing } = useTheme()
  const { accessItem, requiredDigits } = useRoute<RouteProp<MyAccessRoutes, 'PickACodeInstructions'>>().params
  const dialog = useModalState()
  const goOn = useGoOn()
  // Pushes, so that the rules remain one step back from the input.
  const enter = (digits: number) => goOn(StackActions.push('EnterNewCode', { accessItem, digits }))
  // Only for a length chosen in the dialog. Choosing 6 closes the dialog now and pushes
  // 'EnterNewCode' with digits 6 after 500 milliseconds; a required length calls enter without the
  // delay, as no dialog is in the way.
  const choose = (digits: number) => {
    dialog.onClose()
    // The dialog needs this time to disappear, and navigating sooner would overlap with its
    // closing.
    setTimeout(() => enter(digits), DIALOG_GONE_AFTER)
  }
  const texts = localeStrings
  return (
    <>
      <ScrollView contentContainerStyle={{ gap: spacing.md, padding: spacing.md }}>
        <Typography>{texts.code_rules_list_header}</Typography>
        <Typography>{texts.code_rule_one}</Typography>
        <View style={{ alignItems: 'center' }}>
          <SameCodeExampleIllustration />
        </View>
        <Typography>{texts.code_rule_two}</Typography>
        <View style={{ alignItems: 'center' }}>
          <SequentialCodeExampleIllustration />
        </View>
      </ScrollView>
      <ScreenFoot>
        <Button onPress={() => (requiredDigits ? enter(requiredDigits) : dialog.onOpen())}>
          {common.localeStrings.continue}
        </Button>
      </ScreenFoot>
      <CodeLengthDialog
        visible={dialog.visible}
        onClose={dialog.onClose}
        title={texts.confirm_update_code_title}
        description={texts.confirm_update_code_dialog_text}
        onChoose={choose}
      />
    </>
  )
}
