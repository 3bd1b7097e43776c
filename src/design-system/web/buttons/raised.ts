import type { Sx } from '../../box/sx'
import type { ShadowPreset } from '../../tokens/shadows'

/** The shadow grows under the pointer and shrinks when pressed. With a `scale`, so does the button, by so much. */
export function raised(hasShadow: boolean, scale = 0, isStill = false): Sx {
  const state = (shadowPreset: ShadowPreset, sign: number) => ({
    ...(hasShadow && { shadowPreset }),
    ...(scale && { scale: 1 + sign * scale }),
  })
  const lively = !isStill && { hoverStyle: state('md', 1), pressStyle: state('xs', -1) }
  return { ...state('sm', 0), ...lively }
}
