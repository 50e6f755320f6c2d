import { MultipleChoiceDialog } from '../Dialogs'
import type { Question } from './prompt'

export default function PromptDialog({ title, message, buttons, answer }: Question) {
  const wayOut = buttons.find(({ style }) => style === 'cancel') ?? buttons.at(-1)
  return (
    <MultipleChoiceDialog
      visible
      closeOnOutsidePress={false}
      title={title}
      description={message}
      choices={buttons.map(({ text, style }) => ({ text, type: style, onPress: () => answer(text) }))}
      onClose={() => answer(wayOut?.text ?? '')}
    />
  )
}
