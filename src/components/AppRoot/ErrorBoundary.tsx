import { Component, type PropsWithChildren } from 'react'
import { crashReporting } from '../../bridges/crashReporting'
import { forgetCopy } from '../../utils/queryClient'
import { FailureScreen } from './FailureScreen'

/** Milliseconds within which a second failure counts as a repetition of the first. */
const REPEATED_WITHIN = 1000

/**
 * Shows the failure screen in place of children that can't be drawn. After a network error they get a second try, and
 * another one without the stored copy of the server's data, which may be at fault.
 */
export default class ErrorBoundary extends Component<PropsWithChildren, { hasError: boolean }> {
  state = { hasError: false }
  lastRetry = -Infinity

  static getDerivedStateFromError = () => ({ hasError: true })

  componentDidCatch(error: unknown) {
    crashReporting.captureException(error)
    if (forgetCopy()) return this.setState({ hasError: false })
    const isNetworkError = error instanceof Error && error.message === 'Network Error'
    if (!isNetworkError || Date.now() - this.lastRetry < REPEATED_WITHIN) return
    this.lastRetry = Date.now()
    this.setState({ hasError: false })
  }

  render() {
    return this.state.hasError ? <FailureScreen /> : this.props.children
  }
}
