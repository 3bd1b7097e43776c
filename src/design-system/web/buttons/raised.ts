import type { Sx } from '../../box/sx'
import type { ShadowPreset } from '../../tokens/shadows'

/** The shadow grows under the pointer and shrinks when pressed. With a `scale`, so does the button, by so much. */
export function raised(hasShadow: boolean, scale = 0): Sx {
  const state = (shadowPreset: ShadowPreset, sign: number) => ({
    ...(hasShadow && { shadowPreset }),
    ...(scale && { scale: 1 + sign * scale }),
  })
  return { ...state('sm', 0), hoverStyle: state('md', 1), pressStyle: state('xs', -1) }
}
