import { Logger, type LogContext } from '@/foundation/logger'

const log = (level: 'debug' | 'info' | 'warn' | 'error') => (message: string, context?: LogContext) =>
  Logger[level](`👟 [walk] ${message}`, context)

/** Marks the lines of the walking challenge. Never hand it the player's token. */
export const logger = { debug: log('debug'), info: log('info'), warn: log('warn'), error: log('error') }
