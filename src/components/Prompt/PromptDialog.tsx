/*
 * Shows one question as a dialog and passes the text of the pressed button to its `answer`. The
 * message scrolls in a box of at most half the window's height, so a long one leaves room for the
 * buttons.
 */
import { Typography, useTheme } from '@habitra/native-ui'
import { ScrollView, useWindowDimensions } from 'react-native'
import { MultipleChoiceDialog } from '../Dialogs'
import type { Question } from './prompt'

export default function PromptDialog({ title, message, buttons, answer }: Question) {
  // Closing counts as the button styled "cancel", else as the last one: of Yes and No without
  // styles, No. Without buttons the answer is empty.
  const wayOut = buttons.find(({ style }) => style === 'cancel') ?? buttons.at(-1)
  return (
    <MultipleChoiceDialog
      visible
      closeOnOutsidePress={false}
      title={title}
      description={<Message>{message}</Message>}
      choices={buttons.map(({ text, style }) => ({ text, type: style, onPress: () => answer(text) }))}
      onClose={() => answer(wayOut?.text ?? '')}
    />
  )
}

/** Of a plain text a dialog shows ten lines, a phone's alert all. */
function Message({ children }: { children: string }) {
  const { spacing } = useTheme()
  const { height } = useWindowDimensions()
  return (
    <ScrollView style={{ flexGrow: 0, maxHeight: height / 2, marginBottom: spacing.md }}>
      <Typography focusable color="dialogTextDescription" style={{ textAlign: 'center', outlineWidth: 0 }}>
        {children}
      </Typography>
    </ScrollView>
  )
}
