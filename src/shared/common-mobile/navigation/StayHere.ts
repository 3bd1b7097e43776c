import { usePreventNavigatingBack } from './usePreventNavigatingBack'

/** Drawn while something is being ordered: whoever went back would be called to it from anywhere. */
export function StayHere() {
  usePreventNavigatingBack()
  return null
}
