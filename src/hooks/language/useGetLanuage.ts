import { getLanguage } from '../../utils/localeStrings'

/** That of the texts now on screen: the developers' switch counts from the next start. */
export const useGetLanuage = () => (getLanguage().startsWith('es') ? 'es' : 'en')
