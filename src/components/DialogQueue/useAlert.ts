import { common } from '../../utils/strings'
import { useDialog } from './DialogContext'
import type { UseAlert } from './types'

export const useAlert: UseAlert = () => {
  const { confirm, tell } = useDialog()
  return ({ title, message: description, onConfirm }) => {
    const { ok: confirmText, cancel: cancelText } = common.localeStrings
    const options = { title, description, confirmText }
    if (onConfirm) void confirm({ ...options, cancelText }).then((confirmed) => confirmed && onConfirm())
    else void tell(options)
  }
}
