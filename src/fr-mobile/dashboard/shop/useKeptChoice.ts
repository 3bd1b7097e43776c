import { useState } from 'react'
import { onSignOut } from '@/foundation/signOut'
import type { Store } from '../../shopping/stores'

/** What the member has narrowed each store to. A look at another store takes it off the screen, but not from here. */
const kept = new Map<Store['type'], unknown>()
onSignOut(() => kept.clear())

/** Like `useState`, but it remembers. `asked` is what a link wants to be shown now. */
export function useKeptChoice<Choice>(store: Store['type'], start: Choice, asked?: Choice) {
  const [choice, setChoice] = useState(() => asked ?? (kept.get(store) as Choice | undefined) ?? start)
  function choose(next: Choice) {
    kept.set(store, next)
    setChoice(next)
  }
  return [choice, choose] as const
}
