/*
 * Defines one constant analytics event for each section of the tour. Only the name and description
 * vary: 'dashboard' and 'Dashboard' give onboarding_dashboard_tour and "Resident clicked into
 * Dashboard detail screen". Nothing is sent from here.
 */
import type { AnalyticsEvent } from '../../utils/analytics'

const sectionOpened = (name: string, section: string): AnalyticsEvent => ({
  name: `onboarding_${name}_tour`,
  description: `Resident clicked into ${section} detail screen`,
  uiElement: 'Onboarding main page',
})

export const onboardingDashboardTourEventData = sectionOpened('dashboard', 'Dashboard')
export const onboardingSmarthomeTourEventData = sectionOpened('smarthome', 'Smarthome')
export const onboardingAccessTourEventData = sectionOpened('access', 'Access')
export const onboardingCommunityTourEventData = sectionOpened('community', 'Community')
/**
 * Security and Support are event names only; the section keys in progress.ts include Privacy and
 * Help instead.
 */
export const onboardingSecurityTourEventData = sectionOpened('security', 'Security')
export const onboardingSupportTourEventData = sectionOpened('support', 'Support')
