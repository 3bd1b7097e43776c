import type { CSSObject } from '@emotion/css/create-instance'
import { breakpoints } from '../../tokens/sizes'

export type Breakpoint = keyof typeof breakpoints

export const responsiveUp = (name: Breakpoint) => `@media(min-width: ${breakpoints[name]}px)`
export const responsiveDown = (name: Breakpoint) => `@media(max-width: ${breakpoints[name] - 1}px)`

const hidden = { display: 'none' }
export const responsiveHideUp = (name: Breakpoint): CSSObject => ({ [responsiveUp(name)]: hidden })
export const responsiveHideDown = (name: Breakpoint): CSSObject => ({ [responsiveDown(name)]: hidden })

export const isResponsiveObject = (value: unknown): value is object =>
  typeof value === 'function' || (typeof value === 'object' && value !== null)

type Responsive<Key extends PropertyKey> = Key | { [Name in Breakpoint]?: Key }

/**
 * What a table says for a key, or for one key from each breakpoint upward. The smallest breakpoint's holds below all
 * others too. Name them from small to large: of two that hold, the later one wins.
 */
export function responsiveStyle<Key extends PropertyKey>(
  value: Responsive<Key> | null | undefined,
  table: Record<Key, CSSObject>,
): CSSObject {
  if (value === null || value === undefined) return {}
  if (!isResponsiveObject(value)) return table[value]
  const entries = Object.entries(value) as [Breakpoint, Key | undefined][]
  const styleOf = (key: Key | undefined): CSSObject => (key === undefined ? {} : table[key])
  const [smallest] = [...entries].sort(([a], [b]) => breakpoints[a] - breakpoints[b])
  return {
    ...Object.fromEntries(entries.map(([name, key]) => [responsiveUp(name), styleOf(key)])),
    ...styleOf(smallest?.[1]),
  }
}

export const cssUtils = {
  responsiveUp,
  responsiveDown,
  responsiveHideUp,
  responsiveHideDown,
  isResponsiveObject,
  responsiveStyle,
}
