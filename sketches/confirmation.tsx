/*
 * Shows three confirmation buttons of different size and style above a status line that collects
 * outcomes. Only the first has an action: it waits, adds an outcome and stops loading. The texts
 * come in English and Spanish, and the tests find the buttons by them.
 */
import { ConfirmationButton, Typography, useOwnTexts } from '@habitra/native-ui'
import { wait } from '@habitra/utils'
import { useState } from 'react'
import { View } from 'react-native'

const english = { remove: 'Remove', ask: 'Are you sure?', failed: 'Failed', removed: 'Removed' }
const spanish = { remove: 'Eliminar', ask: '¿Seguro?', failed: 'Error', removed: 'Eliminado' }

/** The first request fails, the second goes through. */
export default function Confirmation() {
  const texts = useOwnTexts(english, spanish)
  const [isLoading, setLoading] = useState(false)
  const [outcomes, setOutcomes] = useState<string[]>([])
  const remove = async () => {
    setLoading(true)
    // The loading state lasts half a second, long enough for a test to see the progress bar.
    await wait(500)
    // The number of earlier outcomes decides: with none the text is the failure, with one or more
    // it is the success.
    setOutcomes([...outcomes, outcomes.length ? texts.removed : texts.failed])
    setLoading(false)
  }
  return (
    <View style={{ padding: 16, gap: 16 }}>
      <ConfirmationButton confirmationLabel={texts.ask} isLoading={isLoading} onPress={remove}>
        {texts.remove}
      </ConfirmationButton>
      <ConfirmationButton size="large" confirmationLabel={texts.ask}>
        {`${texts.remove} 2`}
      </ConfirmationButton>
      <ConfirmationButton
        size="x-small"
        variation="outlined"
        confirmationLabel={texts.ask}
        style={{ alignSelf: 'center' }}
      >
        {`${texts.remove} 3`}
      </ConfirmationButton>
      <Typography role="status">{outcomes.join(', ')}</Typography>
    </View>
  )
}
