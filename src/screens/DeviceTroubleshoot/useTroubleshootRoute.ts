import { CommonActions, StackActions, useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import type {
  StackNavigation,
  SupportRoutes,
  TroubleshootRouteParams,
  TroubleshootRoutes,
} from '../../components/navigation'
import { useUnitDevice } from '../../hooks/devices'
import { useHasInAppTicketsEnabled } from '../../hooks/persona'

/** The steps that are about one device; each hands on what it was opened with. */
export type TroubleshootStep = Exclude<
  keyof TroubleshootRoutes,
  'TroubleshootDeviceList' | 'TroubleshootContactSubmitted'
>

/** The device that this step is about, and the ways on from here. */
export function useTroubleshootRoute() {
  const { name, params } = useRoute<RouteProp<TroubleshootRoutes, TroubleshootStep>>()
  const { dispatch, getParent } = useNavigation<StackNavigation<SupportRoutes>>()
  const { data: device, isSuccess } = useUnitDevice(params.id)
  const hasTickets = useHasInAppTicketsEnabled()

  const open = (step: keyof SupportRoutes, stepParams: object) => {
    // A wait for the hub may end below another screen, which `navigate` would close with what is being written there.
    const isCovered = getParent()?.isFocused() === false
    dispatch(isCovered ? StackActions.push(step, stepParams) : CommonActions.navigate(step, stepParams))
  }
  const goTo = (step: TroubleshootStep, changes?: Partial<TroubleshootRouteParams>) =>
    open(step, { ...params, ...changes })
  return {
    name,
    params,
    device,
    /** It has been taken out of the home. */
    isGone: isSuccess && !device,
    goTo,
    /** To people who can help. */
    goToSupport: () =>
      hasTickets ? goTo('TroubleshootContactSupport') : open('ContactUs', { navFromTroubleshooting: true }),
    /** Closes the whole support area. */
    exit: () => {
      // Two taps can both come before it has gone: the second would close the page below.
      const area = getParent()
      if (area?.isFocused()) area.goBack()
    },
  }
}
