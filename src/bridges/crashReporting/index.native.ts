import * as Sentry from '@sentry/react-native'
import { createElement } from 'react'
import type { CrashReporting } from './types'

export const crashReporting: CrashReporting = {
  start: ({ address, replayOnError }) => {
    if (!address) return
    Sentry.init({
      dsn: address,
      environment: 'PROD',
      replaysSessionSampleRate: 0,
      replaysOnErrorSampleRate: replayOnError ? 1 : 0,
      // The screens deal with these; the platform counts them itself.
      ignoreErrors: [/^Request failed with status code /],
      maxValueLength: 2000,
      beforeBreadcrumb: withoutSecrets,
      tracesSampleRate: 0.05,
      spotlight: false,
      ...withoutNativeRequests,
      integrations: [
        Sentry.reactNativeTracingIntegration({ shouldCreateSpanForRequest: (address) => !holdsToken(address) }),
        Sentry.mobileReplayIntegration({
          enableViewRendererV2: true,
          maskAllText: false,
          maskAllImages: false,
          maskAllVectors: false,
        }),
      ],
    })
  },
  captureException: (error, extra) => void Sentry.captureException(error, { extra }),
  captureMessage: (message, extra) => void Sentry.captureMessage(message, { extra }),
  addBreadcrumb: (breadcrumb) => Sentry.addBreadcrumb(breadcrumb),
  setUserId: (id) => Sentry.setUser(id === null ? null : { id }),
  crash: async () => Sentry.nativeCrash(),
  Masked: ({ children, style }) => createElement(Sentry.Mask, { style }, children),
  Unmasked: ({ children, style }) => createElement(Sentry.Unmask, { style }, children),
}

/** An iPhone would note all requests a second time, past what is left out here. The library's types don't know the option. */
const withoutNativeRequests = { enableNetworkBreadcrumbs: false }

/** The token with which an invited resident makes an account, or the one that lets into a call at the door. */
const holdsToken = (address: unknown) => /\/v1\/invitations\/|custom_data\.token=/.test(String(address))

/** The text of a log entry stays. A value beside it, such as a failed request, holds the resident's token and what they typed. */
function withoutSecrets(breadcrumb: Sentry.Breadcrumb): Sentry.Breadcrumb | null {
  if (holdsToken(breadcrumb.data?.url)) return null
  return breadcrumb.category === 'console' ? { ...breadcrumb, data: undefined } : breadcrumb
}
