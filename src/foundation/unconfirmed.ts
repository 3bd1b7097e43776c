import { useMemo, useSyncExternalStore } from 'react'
import { storage } from './storage'
import { useStoredObject } from './stored'

const DAY = 24 * 3600 * 1000

interface Unconfirmed {
  since?: number
  until: number
  /** What the server said of it at that moment, or the id that it gave. */
  fact: string | number
}

const startOf = (what: string) => `unconfirmed[${what},`
const keyOf = (what: string, id: string | number) => `${startOf(what)}${id}]`
const orExpired = (entry: Unconfirmed | null | undefined) =>
  entry && Date.now() < entry.until ? entry.fact : undefined

/**
 * What the member has paid, signed or made here, and the server may not tell of yet. Whoever reads the server's
 * answer settles it. It outlasts a restart, so nobody pays or signs twice, and goes at the sign-out; after an ending that
 * the member didn't ask for, it waits for them.
 */
export const unconfirmed = {
  /** After so many days the server must have heard of it, and a mistake of ours may no longer hide what is due. */
  note: (what: string, id: string | number, fact: string | number = '', days = 7) =>
    storage.setObject(keyOf(what, id), {
      since: Date.now(),
      until: Date.now() + days * DAY,
      fact,
    } satisfies Unconfirmed),
  read: (what: string, id: string | number) => orExpired(storage.getObject<Unconfirmed>(keyOf(what, id))),
  since: (what: string, id: string | number) => storage.getObject<Unconfirmed>(keyOf(what, id))?.since,
  settle: (what: string, id: string | number) => storage.remove(keyOf(what, id)),
  settleAll: (what: string) => storage.keys(startOf(what)).forEach((key) => storage.remove(key)),
}

/** The fact that was noted, as long as the server hasn't confirmed it. */
export const useUnconfirmed = (what: string, id: string | number) =>
  orExpired(useStoredObject<Unconfirmed>(keyOf(what, id))[0])

const notesOf = (what: string) => {
  const start = startOf(what)
  const ids = storage.keys(start).map((key) => key.slice(start.length, -1))
  return Object.fromEntries(ids.map((id) => [id, unconfirmed.read(what, id)]))
}

/** For lists: the noted facts by their ids. */
export function useUnconfirmedOf(what: string) {
  const notes = useSyncExternalStore(storage.onChange, () => JSON.stringify(notesOf(what)))
  return useMemo(() => JSON.parse(notes) as ReturnType<typeof notesOf>, [notes])
}
