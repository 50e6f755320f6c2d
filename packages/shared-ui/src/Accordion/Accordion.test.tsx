import { ThemeProvider } from '@habitra/tokens'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Accordion, AccordionPanel, useAccordionState } from '.'

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))
const isOpen = (name: string) => screen.queryByRole('button', { name, expanded: true }) !== null

test.each([
  [false, [1]],
  [true, [0, 1]],
])('with several panels at once %s, a press opens and closes them', (allowMultiple, open) => {
  const onOpen = jest.fn()
  function Rooms() {
    const state = useAccordionState({ allowMultiple, initiallyExpandedPanels: [0] })
    return (
      <Accordion {...state}>
        <AccordionPanel title="Hall" onOpen={onOpen} />
        <AccordionPanel title="Attic" />
      </Accordion>
    )
  }
  render(<Rooms />, { wrapper: ThemeProvider })
  expect(onOpen).toHaveBeenCalledTimes(1)
  press('Attic')
  expect(['Hall', 'Attic'].map(isOpen)).toEqual([open.includes(0), open.includes(1)])
  press('Attic')
  expect(['Hall', 'Attic'].map(isOpen)).toEqual([open.includes(0), false])
  expect(onOpen).toHaveBeenCalledTimes(1)
})

test('anything but a panel is refused', () => {
  jest.spyOn(console, 'error').mockImplementation()
  const show = () =>
    render(
      <Accordion expandedPanels={[]} onChange={() => undefined}>
        {false}
      </Accordion>,
      { wrapper: ThemeProvider },
    )
  expect(show).toThrow('AccordionPanel is the only valid child of Accordion')
})
