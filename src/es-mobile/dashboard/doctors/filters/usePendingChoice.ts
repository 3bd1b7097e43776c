import { useState } from 'react'

/** A sheet's own choice, which starts anew from `applied` each time it opens. */
export function usePendingChoice<Choice>(applied: Choice, visible: boolean) {
  const [choice, choose] = useState(applied)
  const [wasVisible, setWasVisible] = useState(visible)
  if (visible !== wasVisible) {
    setWasVisible(visible)
    if (visible) choose(applied)
  }
  return [choice, choose] as const
}
