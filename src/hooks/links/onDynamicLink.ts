import type { NavigationProp } from '@react-navigation/native'
import { crashReporting } from '../../bridges/crashReporting'
import { returnTo } from '../../utils/returnTo'
import { getDefaultActivityFeedParams, setCurrentUnit, toUnitInfo, type UnitListEntry } from '../../utils/units'
import { readUnitsAgain } from '../units'
import { getDeepLink, setDeepLink } from './deepLinkStore'
import { readInvitation } from './invitation'

interface Visit {
  deepLink: string
  navigation: Pick<NavigationProp<ReactNavigation.RootParamList>, 'navigate' | 'dispatch'>
  currentUnitId: number | undefined
  units: readonly UnitListEntry[]
}

const drop = () => setDeepLink({ url: null })

/** Takes the resident to where a link leads. */
export function onDynamicLink(visit: Visit) {
  // An invitation waits for the registration, whatever keywords its token happens to contain.
  if (readInvitation(visit.deepLink)) return
  const link = visit.deepLink.toLowerCase()
  const destination = destinations.find(([keyword]) => link.includes(keyword))
  if (destination) {
    drop()
    visit.navigation.dispatch(destination[1]())
  } else if (link.includes('leak_response')) {
    openLeakAlert(link, visit)
  } else {
    drop()
  }
}

/** The first keyword that occurs in the link decides. */
const destinations: [keyword: string, getAction: () => ReturnType<typeof returnTo>][] = [
  ['home', () => returnTo('TabNavigator', { screen: 'HomeNavigator' })],
  ['access', () => returnTo('TabNavigator', { screen: 'AccessNavigator' })],
  ['activity-feed', () => returnTo('TabNavigator', { screen: 'ActivityNavigator', params: getActivityFeed() })],
  ['scenes', () => returnTo('TabNavigator', { screen: 'SmartHomeNavigator', params: automations })],
  ['troubleshoot', () => returnTo('SupportModal', { screen: 'TroubleshootDeviceList' })],
]

const automations = { screen: 'SmartHome', params: { screen: 'Automations' } } as const

const getActivityFeed = () =>
  ({
    screen: 'ActivityFeedTabNavigator',
    params: { screen: 'ActivityFeed', params: getDefaultActivityFeedParams() },
  }) as const

function openLeakAlert(link: string, { deepLink, navigation, currentUnitId, units }: Visit) {
  const unitId = readId(link, /unit_id=(\d+)(?![^&#])/)
  if (unitId !== undefined && unitId !== currentUnitId) return void switchUnit(deepLink, unitId, units)
  drop()
  const screen = link.includes('false_alarm=false') ? 'ConfirmLeak' : 'FalseLeakAlert'
  navigation.navigate('LeakAlertNavigator', {
    screen,
    params: { unitId, workOrderId: readId(link, /work_order_id=(\d+)(?![^&#])/) },
  })
}

const readId = (link: string, pattern: RegExp) => {
  const digits = pattern.exec(link)?.[1]
  return digits === undefined ? undefined : Number(digits)
}

/** The link whose unit is being looked up or opened: a new list of units doesn't start that again. */
let waiting: string | undefined

/** The link waits until the tabs have been mounted for its unit. It is dropped when the unit isn't the resident's. */
async function switchUnit(deepLink: string, unitId: number, units: readonly UnitListEntry[]) {
  if (waiting === deepLink) return
  waiting = deepLink
  const isMeant = ({ id }: UnitListEntry) => id === unitId
  let hasSwitched = false
  try {
    const unit = units.find(isMeant) ?? (await readUnitsAgain()).find(isMeant)
    hasSwitched = unit !== undefined && (await setCurrentUnit(toUnitInfo(unit)))
  } catch (error) {
    crashReporting.captureException(error)
  }
  waiting = undefined
  if (!hasSwitched && getDeepLink()?.url === deepLink) drop()
}
