import { Logger } from '@/foundation/logger'

/** A number that sorts like the version, so that analytics can ask for "older than": 1.272.0 is 10027200000. */
export function makeNumericVersionNumber(version: string) {
  const match = /(\d+)(?:\.(\d+))?(?:\.(\d+))?/.exec(version)
  if (!match) {
    Logger.error(`Failed to coerce app version: ${version}`)
    return 0
  }
  const [, major, minor = '0', patch = '0'] = match
  return Number(`${major}${minor.padStart(5, '0')}${patch.padStart(5, '0')}`)
}
