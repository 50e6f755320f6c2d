/*
 * Copies each button with an `onPress` that resolves the promise to its text. `PromptHost` draws
 * nothing here, so shared code can mount it on either platform.
 */
import { Alert } from 'react-native'
import { appearance } from '../../bridges/appearance'
import type { Prompt } from './types'

/** Asks by the phone's own alert. */
export const prompt: Prompt = (title, message, buttons) =>
  new Promise((resolve) => {
    const choices = buttons.map((button) => ({ ...button, onPress: () => resolve(button.text) }))
    Alert.alert(title, message, choices, { userInterfaceStyle: appearance.mode })
  })

export const PromptHost = () => null
