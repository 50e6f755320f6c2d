import { Form, type FormSubmitHelpers } from '@habitra/forms'
import { Dialog, DialogDescription, DialogTitle, ScrollingDialogContent, useTheme } from '@habitra/native-ui'
import { useState } from 'react'
import { object, string } from 'yup'
import { MfaCodeForm } from './MfaCodeForm'
import { localeStrings as loginStrings } from '../strings'
import { localeStrings } from './mfaStrings'

interface MfaPromptProps {
  visible: boolean
  /** Resolves to whether the code was accepted, and rejects when it reached nobody. */
  onSubmit: (values: { code: string }) => Promise<boolean>
  onCancel: () => void
}

/** Asks for the second factor: a code of the authenticator app, or one of the codes kept for when it is lost. */
export function MfaPrompt({ visible, onSubmit, onCancel }: MfaPromptProps) {
  const { spacing } = useTheme()
  const [isTotp, setTotp] = useState(true)
  const { tfa_prompt, enter_tfa_code, enter_recovery_code, error_invalid_code, code_required } = localeStrings

  const submit = async ({ code }: { code: string }, { reset, setFieldError }: FormSubmitHelpers) => {
    try {
      // A recovery code from a note brings blanks along. Its hyphens can be its own.
      if (await onSubmit({ code: code.replace(/\s/g, '') })) return
    } catch {
      setFieldError('code', loginStrings.network_error)
      return
    }
    reset()
    setFieldError('code', error_invalid_code)
  }
  const cancel = () => {
    setTotp(true)
    onCancel()
  }

  return (
    <Dialog visible={visible} onClose={onCancel} closeOnOutsidePress={false} titleID="mfa-prompt-title">
      <ScrollingDialogContent
        style={{ width: 328, maxWidth: '100%' }}
        contentContainerStyle={{ alignItems: 'center', padding: spacing.lg }}
      >
        <DialogTitle id="mfa-prompt-title" style={{ textAlign: 'center' }}>
          {tfa_prompt}
        </DialogTitle>
        <DialogDescription>{isTotp ? enter_tfa_code : enter_recovery_code}</DialogDescription>
        <Form
          initialValues={{ code: '' }}
          validationSchema={object({ code: string().trim().required(code_required) })}
          onSubmit={submit}
        >
          <MfaCodeForm isTotp={isTotp} onCancel={cancel} onToggle={() => setTotp(!isTotp)} />
        </Form>
      </ScrollingDialogContent>
    </Dialog>
  )
}
