/*
 * Shows an accordion with a short and a long panel, in English or Spanish. The state opens the
 * panel at index 0 and lets several be open at once.
 */
import { Accordion, AccordionPanel, Button, Typography, useAccordionState, useOwnTexts } from '@habitra/native-ui'
import { Bed, Kitchen } from '@habitra/icons'
import { View } from 'react-native'

/**
 * Rooms are read by index, so both languages must list them in the order of the panels.
 */
const english = { rooms: ['Kitchen', 'Bedroom'], text: 'The stove and the kettle are off.', last: 'The last rule' }
const spanish = { rooms: ['Cocina', 'Dormitorio'], text: 'Todo está apagado.', last: 'La última regla' }

/**
 * Twenty numbered lines make the second panel long, with the button at its very end.
 */
export default function AccordionSketch() {
  const texts = useOwnTexts(english, spanish)
  const state = useAccordionState({ allowMultiple: true, initiallyExpandedPanels: [0] })
  return (
    <View style={{ padding: 16 }}>
      <Accordion {...state}>
        <AccordionPanel title={texts.rooms[0]} iconLeft={Kitchen}>
          {texts.text}
        </AccordionPanel>
        <AccordionPanel title={texts.rooms[1]} iconLeft={Bed}>
          {Array.from({ length: 20 }, (_, index) => (
            <Typography key={index}>{`${index + 1}. ${texts.text}`}</Typography>
          ))}
          <Button size="small">{texts.last}</Button>
        </AccordionPanel>
      </Accordion>
    </View>
  )
}
