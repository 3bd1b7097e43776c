/*
 * Passes start and stop on to problemReports and turns their failures into warnings, so callers
 * can ignore the outcome. Without a secret nothing is started.
 */
import { problemReports } from '@/platform/problemReports'
import { Logger } from '@/foundation/logger'

interface Options {
  /** Shake's API key, the build setting SHAKEBUGS_CLIENT_SECRET. */
  clientSecret?: string
  /**
   * Null, an empty string and 0 all count as nobody signed in.
   */
  userId?: string | number | null
  metadata?: Record<string, string>
}

/** Lets staff report a problem by shaking the phone. */
export async function startShakeBugs({ clientSecret, userId, metadata = {} }: Options) {
  if (!clientSecret) return Logger.debug('ShakeBugs: Missing clientSecret')
  Logger.debug('ShakeBugs: Starting')
  try {
    await problemReports.start({
      apiKey: clientSecret,
      userId: userId ? String(userId) : undefined,
      metadata,
    })
    if (userId) Logger.debug(`ShakeBugs: UserId ${userId}`)
  } catch (error) {
    Logger.warn('Could not start shakebugs', { error })
  }
}

/**
 * Returns at once, without waiting for the kit, which lets an effect use it as its cleanup.
 */
export function stopShakeBugs() {
  Logger.debug('ShakeBugs: Stopping')
  problemReports.stop().catch((error) => Logger.warn('Could not disable shakebugs', { error }))
}
