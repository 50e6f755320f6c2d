/*
 * Draws one button that adds three toasts in a row, from a child component so that the hook which
 * adds them finds the provider above it.
 */
import { Button, ToastProvider, useOwnTexts, useToast } from '@habitra/native-ui'
import { View } from 'react-native'

const english = {
  show: 'Show toasts',
  saved: 'Your changes are saved.',
  lost: 'The hub is out of reach.',
  retry: 'Retry',
}
const spanish = {
  show: 'Mostrar avisos',
  saved: 'Cambios guardados.',
  lost: 'No hay conexión con el hub.',
  retry: 'Reintentar',
}

export default function Toasts() {
  return (
    <ToastProvider>
      <Opener />
    </ToastProvider>
  )
}

function Opener() {
  const texts = useOwnTexts(english, spanish)
  const addToast = useToast()
  const show = () => {
    const clearAfter = 60_000
    // The spaces around the text make this a different string from the third toast's message.
    addToast({ status: 'success', message: ` ${texts.saved} `, clearAfter })
    addToast({ status: 'error', message: texts.lost, clearAfter, action: { label: texts.retry, onPress: () => {} } })
    // The one toast without `clearAfter`: how long it stays is left to the provider.
    addToast({ status: 'info', message: texts.saved })
  }
  return (
    <View style={{ flex: 1, padding: 16 }}>
      <Button onPress={show}>{texts.show}</Button>
    </View>
  )
}
