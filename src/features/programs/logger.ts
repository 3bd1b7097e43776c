import { Logger, type LogContext } from '@/foundation/logger'

const log = (level: 'info' | 'warn' | 'error') => (message: string, context?: LogContext) =>
  Logger[level](`🧩 [health-programs] ${message}`, context)

/** Marks the lines of the health programmes. */
export const logger = { info: log('info'), warn: log('warn'), error: log('error') }
