import { Component, type ErrorInfo, type ReactNode } from 'react'
import { Logger } from '@/shared/foundation/logger'

interface Props {
  /** What shows in place of the children once they have crashed. */
  fallback(retry: () => void): ReactNode
  children: ReactNode
}

/** Keeps a crash, such as one over an answer that makes no sense, to the part of the screen that it wraps. */
export class ErrorBoundary extends Component<Props, { failed: boolean }> {
  state = { failed: false }

  static getDerivedStateFromError = () => ({ failed: true })

  componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    Logger.error('A screen could not be drawn', { error, componentStack })
  }

  render() {
    return this.state.failed ? this.props.fallback(() => this.setState({ failed: false })) : this.props.children
  }
}
