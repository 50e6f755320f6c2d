/*
 * Shows the dashboard page of the tour, a single feature with one paragraph above a drawn phone,
 * and reports the section as viewed through useTourDetail when it mounts.
 */
import { AppTourDetail, AppTourFeature } from './AppTourDetail'
import { localeStrings } from './strings'
import { useTourDetail } from './useTourDetail'
import { WidgetsIllustration } from './WidgetsIllustration'

export function Dashboard() {
  useTourDetail('Dashboard')
  const { app_tour_dashboard_intro, app_tour_dashboard_text_1, app_tour_dashboard_title_1 } = localeStrings
  return (
    <AppTourDetail introText={app_tour_dashboard_intro}>
      <AppTourFeature title={app_tour_dashboard_title_1} paragraphs={[app_tour_dashboard_text_1]}>
        <WidgetsIllustration />
      </AppTourFeature>
    </AppTourDetail>
  )
}
