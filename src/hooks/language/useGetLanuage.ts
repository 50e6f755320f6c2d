import { useGetLocalizationDebugFlag } from './useLocalizationDebugFlag'

export const useGetLanuage = () => (useGetLocalizationDebugFlag().data ? 'es' : 'en')
