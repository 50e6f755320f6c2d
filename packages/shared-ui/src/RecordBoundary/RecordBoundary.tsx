import { getIds } from '@habitra/utils'
import { Component, type ReactNode } from 'react'

interface RecordBoundaryProps {
  /** What the children draw. */
  record: unknown
  children: ReactNode
}

interface RecordBoundaryState {
  record: unknown
  hasFailed: boolean
}

/**
 * Around each entry of a list and each card: what can't be drawn is left out until its record has been replaced, and its
 * neighbours stay. It adds no view.
 */
export class RecordBoundary extends Component<RecordBoundaryProps, RecordBoundaryState> {
  state: RecordBoundaryState = { record: this.props.record, hasFailed: false }

  static getDerivedStateFromError = () => ({ hasFailed: true })

  static getDerivedStateFromProps = ({ record }: RecordBoundaryProps, state: RecordBoundaryState) =>
    record === state.record ? null : { record, hasFailed: false }

  private reported?: string
  private stopWaiting?: () => void

  /** Runs again when a covered screen comes back, which phones freeze: that has ended the wait. */
  componentDidMount() {
    if (this.reported && this.state.hasFailed) this.setState({ hasFailed: false })
  }

  componentDidCatch(error: unknown) {
    // Later tries mostly fail in the same way.
    if (String(error) !== this.reported) undrawable.report(error, getIds(this.props.record))
    this.reported = String(error)
    this.stopWaiting?.()
    // What a card shows of other records it reads itself.
    this.stopWaiting = undrawable.onNewRecord(() => this.setState({ hasFailed: false }))
  }

  componentWillUnmount() {
    this.stopWaiting?.()
  }

  render() {
    return this.state.hasFailed ? null : this.props.children
  }
}

/** The app fills in where failures are reported and where records come from. */
export const undrawable = {
  report: (_error: unknown, _ids: Record<string, unknown>) => {},
  /** Calls back once, after any record has been replaced; returns what ends the wait. */
  onNewRecord: (_callback: () => void) => () => {},
}
