import { useOwnTexts } from '../kitTexts'

const english = { open: 'Search', placeholder: 'Search...', move: 'Move', select: 'Select', quit: 'Quit' }

const spanish: typeof english = {
  open: 'Buscar',
  placeholder: 'Buscar...',
  move: 'Mover',
  select: 'Elegir',
  quit: 'Salir',
}

export const useOmniSearchTexts = () => useOwnTexts(english, spanish)
