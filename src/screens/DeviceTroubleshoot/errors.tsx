/*
 * Makes the pages where troubleshooting ends because the app can't solve the problem. They share
 * `ErrorPage`, which sets the foot: an exit button and, if a screen is named, a button for a
 * service request. The route brings the device and the screen that came before.
 */
import { Typography } from '@habitra/native-ui'
import type { ReactNode } from 'react'
import { Articles, useHelpCenter } from '../../components/SupportChat'
import type { TroubleshootRoutes } from '../../components/navigation'
import { findKind } from '../../utils/troubleshooting'
import { CreateServiceRequestButton } from './CreateServiceRequestButton'
import { ExitButton } from './ExitButton'
import { Link } from './Link'
import { Page } from './Page'
import { localeStrings } from './strings'
import { TroubleshootDeviceStatus } from './TroubleshootDeviceStatus'
import { useTroubleshootRoute } from './useTroubleshootRoute'

interface ErrorPageProps {
  /** The test whose outcome a service request tells; without one there is nothing to tell. */
  screen?: keyof TroubleshootRoutes
  children: ReactNode
}

/** What the app can't mend from afar: the staff can. */
function ErrorPage({ screen, children }: ErrorPageProps) {
  const { device } = useTroubleshootRoute()
  const foot = (
    <>
      {screen && <CreateServiceRequestButton device={device} screen={screen} />}
      <ExitButton />
    </>
  )
  return <Page foot={foot}>{children}</Page>
}

export function LowBatteryError() {
  const { params } = useTroubleshootRoute()
  const { showArticle } = useHelpCenter()
  const kind = findKind(params.type, params.attributes, 'Failed to open low battery link for type')
  // An unknown kind, or one without an article such as a sensor, leaves this `undefined`, and the
  // link is left out.
  const article = kind && articles[kind]
  // The request tells of the test that led here; a resident who came without one gets this page's
  // own name instead.
  return (
    <ErrorPage screen={params.previousScreen ?? 'TroubleshootLowBatteryError'}>
      <TroubleshootDeviceStatus id={params.id} />
      <Typography>{localeStrings.low_battery_poor_connectivity}</Typography>
      {article && <Link onPress={() => showArticle(article)}>{localeStrings.how_change_battery}</Link>}
      <Typography>{localeStrings.further_assistance_contact}</Typography>
    </ErrorPage>
  )
}

/**
 * Stands below its use, which works because the component reads it only when it renders.
 */
const articles: Partial<Record<NonNullable<ReturnType<typeof findKind>>, keyof typeof Articles>> = {
  lock: Articles.lowBatteryLockYale,
  thermostat: Articles.lowBatteryThermostatT6,
}

export function LockJammedError() {
  // `isJammed` is set outright below, so the status doesn't depend on a jam in today's activity; a
  // low battery still comes first.
  const { params } = useTroubleshootRoute()
  return (
    <ErrorPage screen="TroubleshootLockJammedError">
      <TroubleshootDeviceStatus id={params.id} isJammed />
      <Typography>{localeStrings.lock_maybe_jammed}</Typography>
    </ErrorPage>
  )
}

export function CantFixError() {
  // There is no fallback name here: without a previous screen only the exit button remains.
  const { params } = useTroubleshootRoute()
  return (
    <ErrorPage screen={params.previousScreen}>
      <Typography>{localeStrings.cant_resolve_remotely}</Typography>
    </ErrorPage>
  )
}
