import { scrub } from './scrub'

export type LogLevel = 'debug' | 'info' | 'warn' | 'error'
export type LogContext = Record<string, unknown>
export type LogSink = (level: Exclude<LogLevel, 'debug'>, message: string, context?: LogContext) => void

const sinks = new Set<LogSink>()

/** Monitoring listens here, and gets scrubbed lines. Debug lines may hold whole records, so they never leave the phone. */
export function addLogSink(sink: LogSink) {
  sinks.add(sink)
  return () => void sinks.delete(sink)
}

const log = (level: LogLevel) => (message: string, context?: LogContext) => {
  // oxlint-disable-next-line no-console
  if (__DEV__ && process.env.NODE_ENV !== 'test') console[level](message, context ?? '')
  if (level === 'debug' || !sinks.size) return
  const line = [scrub(message), scrub(context)] as const
  for (const sink of sinks) sink(level, ...line)
}

export const Logger = { debug: log('debug'), info: log('info'), warn: log('warn'), error: log('error') }
