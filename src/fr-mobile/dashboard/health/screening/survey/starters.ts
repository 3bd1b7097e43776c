import { Logger } from '@/foundation/logger'

type Names = Record<'NAME' | 'SPECIALTY' | 'BABY_FIRST_NAME', string | undefined>

/** What the professional writes first. A message that would keep a gap is left out. */
export function fillStarters(starters: readonly string[], names: Names) {
  return starters.flatMap((starter) => {
    let hasGap = false
    // A function, since a "$" in a name would mean something to `replace`.
    const message = starter.replace(/\{(NAME|SPECIALTY|BABY_FIRST_NAME)\}/g, (_, name: keyof Names) => {
      if (!names[name]) hasGap = true
      return names[name] ?? ''
    })
    if (!hasGap) return [message]
    Logger.warn('Left out the first message of a professional: a name in it is unknown')
    return []
  })
}
