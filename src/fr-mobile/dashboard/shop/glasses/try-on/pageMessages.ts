import { isRecord } from '@/foundation/isRecord'
import { Logger, type LogContext } from '@/foundation/logger'

/** What the try-on page tells. Its data may show the member's face. */
export interface PageMessage {
  type: string
  data: Record<string, unknown>
}

interface Listeners {
  /** The member, or their phone, doesn't let the page film. */
  onDenied?(): void
  /** Whether the page looks for a face. */
  onDetectionChange?(isRunning: boolean): void
  onFrameLoading?(isLoading: boolean): void
}

const UNEXPECTED = 'Received unexpected message from webview'
/** Any text can be sent as a type, also a picture. */
const TYPE = /^[\w-]{1,40}$/

/** Nothing for a text that is no message. */
export function readPageMessage(text: string): PageMessage | undefined {
  try {
    const message: unknown = JSON.parse(text)
    if (isRecord(message) && typeof message.type === 'string')
      return { type: message.type, data: isRecord(message.data) ? message.data : {} }
  } catch {
    // Other scripts of the page post texts of their own.
  }
  Logger.warn(UNEXPECTED)
  return undefined
}

/** Only debug lines, which never leave the phone, tell what a message says. What a face looks like is in none. */
export function handleMessageFromWebview({ type, data }: PageMessage, listeners: Listeners) {
  switch (type) {
    case 'vto-authorization':
      Logger.debug(`VTO authorization status = ${data.status}`)
      if (data.status === 'denied') listeners.onDenied?.()
      break
    case 'vto-detection':
      listeners.onDetectionChange?.(data.status === 'started')
      break
    case 'vto-loading':
      listeners.onFrameLoading?.(data.isLoading === true)
      break
    case 'vto-widget':
      Logger.debug(`VTO widget status = ${data.status}`, { details: data.details })
      break
    case 'wv-console':
      Logger.debug(`${data.timestamp} (WV) ${data.message}`, data.params as LogContext | undefined)
      break
    default:
      Logger.warn(UNEXPECTED, { type: TYPE.test(type) ? type : undefined })
  }
}
