import { Component, type ErrorInfo, type ReactNode } from 'react'
import { Logger } from '@/foundation/logger'

interface Props {
  /** What shows in place of the children once they have crashed. */
  fallback(retry: () => void): ReactNode
  /** When it changes, the children get another try. */
  resetKey?: unknown
  children: ReactNode
}

/** Keeps a crash, such as one over an answer that makes no sense, to the part of the screen that it wraps. */
export class ErrorBoundary extends Component<Props, { failed: boolean }> {
  state = { failed: false }

  static getDerivedStateFromError = () => ({ failed: true })

  componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    Logger.error('A screen could not be drawn', { error, componentStack })
  }

  componentDidUpdate({ resetKey }: Props, before: { failed: boolean }) {
    // oxlint-disable-next-line react/no-did-update-set-state
    if (before.failed && resetKey !== this.props.resetKey) this.setState({ failed: false })
  }

  render() {
    return this.state.failed
      ? this.props.fallback(() => this.setState({ failed: false }))
      : this.props.children
  }
}
