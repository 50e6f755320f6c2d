import { Button } from '@habitra/native-ui'
import { Component, Suspense, useEffect, type PropsWithChildren, type ReactNode } from 'react'
import { crashReporting } from '../../bridges/crashReporting'
import { client, forgetCopy } from '../../utils/queryClient'
import { common } from '../../utils/strings'
import { onScreenSettled } from '../LateScreen'
import { MessageScreen } from '../MessageScreen'

interface ScreenBoundaryProps {
  /** Until the screen's code is there. */
  fallback?: ReactNode
}

/** Keeps a screen's failure to that screen: the tabs, and the locks on the others, can still be used. */
export class ScreenBoundary extends Component<PropsWithChildren<ScreenBoundaryProps>, { hasFailed: boolean }> {
  state = { hasFailed: false }

  static getDerivedStateFromError = () => ({ hasFailed: true })

  componentDidCatch(error: unknown) {
    crashReporting.captureException(error)
    // The stored copy of the server's data may be at fault: the screen gets a second try without it.
    if (forgetCopy()) this.setState({ hasFailed: false })
  }

  /**
   * The record that can't be drawn may be a kept one: a screen that fails at once never comes to read it again. What other
   * screens show stays until its new copy is there.
   */
  tryAgain = () => {
    client.removeQueries({ predicate: (query) => query.getObserversCount() === 0 })
    void client.invalidateQueries()
    this.setState({ hasFailed: false })
  }

  /**
   * By itself the toolkit draws a screen whose code has come after everything else that has changed, such as the late parts
   * of the dashboard that the resident has just left.
   */
  drawNow = () => this.forceUpdate()

  render() {
    const { children, fallback } = this.props
    if (!this.state.hasFailed)
      return <Suspense fallback={<UntilSettled onSettled={this.drawNow}>{fallback}</UntilSettled>}>{children}</Suspense>

    const { error_occurred, try_again } = common.localeStrings
    return (
      <MessageScreen text={error_occurred}>
        <Button onPress={this.tryAgain}>{try_again}</Button>
      </MessageScreen>
    )
  }
}

interface UntilSettledProps {
  onSettled: () => void
}

function UntilSettled({ onSettled, children }: PropsWithChildren<UntilSettledProps>) {
  useEffect(() => onScreenSettled(onSettled), [onSettled])
  return children
}
