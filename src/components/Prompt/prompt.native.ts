import { Alert } from 'react-native'
import type { Prompt } from './types'

/** Asks by the phone's own alert. */
export const prompt: Prompt = (title, message, buttons) =>
  new Promise((resolve) => {
    const choices = buttons.map((button) => ({ ...button, onPress: () => resolve(button.text) }))
    Alert.alert(title, message, choices)
  })

export const PromptHost = () => null
