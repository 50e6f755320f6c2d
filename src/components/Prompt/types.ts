export interface PromptButton {
  text: string
  /** The answer of whoever closes the question in another way. */
  style?: 'cancel'
  isPreferred?: boolean
}

/** Resolves to the text of the pressed button. */
export type Prompt = (title: string, message: string, buttons: readonly PromptButton[]) => Promise<string>
