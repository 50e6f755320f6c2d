import { Alert } from 'react-native'
import { common } from '../../utils/strings'
import type { UseAlert } from './types'

export const useAlert: UseAlert = () => showAlert

const showAlert: ReturnType<UseAlert> = ({ title, message, onConfirm }) => {
  const { ok, cancel } = common.localeStrings
  const confirm = { text: ok, onPress: onConfirm }
  Alert.alert(title, message, onConfirm ? [{ text: cancel, style: 'cancel' }, confirm] : [confirm])
}
