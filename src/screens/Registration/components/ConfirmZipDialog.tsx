import { Form, FormSubmit, FormTextInputField, useFieldValue } from '@habitra/forms'
import { ExclamationCircle } from '@habitra/icons'
import {
  Dialog,
  DialogDescription,
  DialogTitle,
  MessageBanner,
  ScrollingDialogContent,
  useTheme,
  VStack,
} from '@habitra/native-ui'
import { useState } from 'react'
import { common } from '../../../utils/strings'
import { createZipSchema } from '../schemas'
import { localeStrings } from '../strings'

interface ConfirmZipDialogProps {
  visible: boolean
  onConfirm: () => void
}

/** Asks a returning resident for the zip code. Only an answer closes it. */
export function ConfirmZipDialog({ visible, onConfirm }: ConfirmZipDialogProps) {
  const { spacing } = useTheme()
  const [hasError, setHasError] = useState(false)
  const submit = ({ zipCode }: { zipCode: string }) => {
    const isRefused = zipCode.startsWith('11111')
    setHasError(isRefused)
    if (!isRefused) onConfirm()
  }
  return (
    <Dialog
      visible={visible}
      onClose={() => undefined}
      closeOnEsc={false}
      closeOnOutsidePress={false}
      titleID="confirm-zip-title"
    >
      <ScrollingDialogContent style={{ width: 328, maxWidth: '100%' }} contentContainerStyle={{ padding: spacing.lg }}>
        <Form initialValues={{ zipCode: '' }} validationSchema={createZipSchema()} onSubmit={submit}>
          <ConfirmZipForm hasError={hasError} />
        </Form>
      </ScrollingDialogContent>
    </Dialog>
  )
}

function ConfirmZipForm({ hasError }: { hasError: boolean }) {
  const zipCode = useFieldValue<string>('zipCode')
  const { enter_zip, enter_zip_code, zip_not_valid } = localeStrings
  return (
    <VStack spacing={useTheme().spacing.md}>
      <DialogTitle id="confirm-zip-title" style={{ textAlign: 'center' }}>
        {enter_zip}
      </DialogTitle>
      <DialogDescription style={{ marginVertical: 0 }}>{enter_zip_code}</DialogDescription>
      {hasError && (
        <MessageBanner variation="error" icon={ExclamationCircle}>
          {zip_not_valid}
        </MessageBanner>
      )}
      <FormTextInputField
        name="zipCode"
        label="Zip code"
        required
        submitOnEnter
        textInputProps={{ keyboardType: 'number-pad', autoComplete: 'postal-code' }}
      />
      <FormSubmit label={common.localeStrings.confirm} disabled={!zipCode} />
    </VStack>
  )
}
