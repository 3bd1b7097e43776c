export interface VersionBounds {
  minAppVersion?: string | null
  maxAppVersion?: string | null
}

const NUMBER = '(0|[1-9]\\d*)'
const NAME = '(?:0|[1-9]\\d*|\\d*[a-z-][\\da-z-]*)'
const SEMANTIC_VERSION = new RegExp(
  `^${NUMBER}\\.${NUMBER}\\.${NUMBER}(?:-(${NAME}(?:\\.${NAME})*))?(?:\\+[\\da-z-]+(?:\\.[\\da-z-]+)*)?$`,
  'i',
)

function parse(version: string | null | undefined) {
  const match = SEMANTIC_VERSION.exec(version ?? '')
  return match && { release: match.slice(1, 4), preRelease: match[4]?.split('.') }
}
type Version = NonNullable<ReturnType<typeof parse>>

const isNumber = (name: string) => /^\d+$/.test(name)

function compareNames(first: string[], second: string[]) {
  const index = first.findIndex((name, at) => name !== second[at])
  const [a, b] = [first[index], second[index]]
  if (a === undefined || b === undefined) return first.length - second.length
  if (isNumber(a) && isNumber(b)) return Number(a) - Number(b)
  if (isNumber(a) || isNumber(b)) return isNumber(a) ? -1 : 1
  return a < b ? -1 : 1
}

/** A pre-release comes before its release. */
const compare = (a: Version, b: Version) =>
  compareNames(a.release, b.release) ||
  (a.preRelease && b.preRelease
    ? compareNames(a.preRelease, b.preRelease)
    : Number(!a.preRelease) - Number(!b.preRelease))

/** Both bounds are inclusive, and one that isn't a semantic version doesn't count. */
export function isHelpEntrySupportedByAppVersion(
  { minAppVersion, maxAppVersion }: VersionBounds,
  { appVersion, isMobile }: { appVersion?: string; isMobile?: boolean },
) {
  const [min, max, own] = [minAppVersion, maxAppVersion, appVersion].map(parse)
  if (!isMobile) return !max
  if (!own) return false
  return !(min && compare(min, own) > 0) && !(max && compare(max, own) < 0)
}
