import { Alert } from 'react-native'
import { appearance } from '../../bridges/appearance'
import { common } from '../../utils/strings'
import type { UseAlert } from './types'

export const useAlert: UseAlert = () => showAlert

const showAlert: ReturnType<UseAlert> = ({ title, message, onConfirm }) => {
  const { ok, cancel } = common.localeStrings
  const confirm = { text: ok, onPress: onConfirm }
  const buttons = onConfirm ? [{ text: cancel, style: 'cancel' as const }, confirm] : [confirm]
  Alert.alert(title, message, buttons, { userInterfaceStyle: appearance.mode })
}
