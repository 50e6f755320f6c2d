import { localise } from '../../utils/localeStrings'
import { common } from '../../utils/strings'

const getLabels = ({ dashboard, smart_home, access, community, activity }: typeof common.english) => ({
  dashboard,
  smart_home,
  access,
  community,
  activity,
})

export const english = { ...getLabels(common.english), tab_position: '{0}, tab, {1} of {2}' }

export const spanish: Record<keyof typeof english, string> = {
  ...getLabels(common.spanish),
  tab_position: '{0}, pestaña, {1} de {2}',
}

export const localeStrings = localise(english, spanish)
