export { useFormatDate } from './useFormatDate'
export { useGetLanuage } from './useGetLanuage'
export { useGetLocalizationDebugFlag, useSetLocalizationDebugFlag } from './useLocalizationDebugFlag'
export { useSetLanguage } from './useSetLanguage'
