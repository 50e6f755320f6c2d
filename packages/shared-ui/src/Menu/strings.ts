import { useOwnTexts } from '../kitTexts'

export const useMenuTexts = () => useOwnTexts({ back: 'Back' }, { back: 'Atrás' })
