import { localise } from '../../utils/localeStrings'
import { common } from '../../utils/strings'

export const english = {
  banner_message: "We've discovered an issue with your lock that requires a power cycle",
  dismiss: common.english.dismiss,
  troubleshoot: common.english.troubleshoot,
}

export const spanish: Record<keyof typeof english, string> = {
  banner_message: 'Hemos detectado un problema con tu cerradura que requiere apagarla y volver a encenderla',
  dismiss: common.spanish.dismiss,
  troubleshoot: common.spanish.troubleshoot,
}

export const localeStrings = localise(english, spanish)
