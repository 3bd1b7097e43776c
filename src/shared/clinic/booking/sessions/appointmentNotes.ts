import { useEffect, useMemo, useState } from 'react'
import { fitShape, isSameId, useAuthHelpers, type Id, type QueryResult } from '@/api-sdk/core'
import type { AnyShape } from '@/api-sdk/core/shape'
import { storage } from '@/foundation/storage'
import { useStoredObject } from '@/foundation/stored'
import { useNow } from '@/foundation/today'

/** One kind of appointment, such as the clinic's sessions, and how to read its records. */
export interface AppointmentKind<Item> {
  /** Under which the phone keeps its notes, encrypted and only until the sign-out. */
  key: string
  shape: AnyShape
  idOf(item: Item): Id
  /** The moment, in milliseconds. */
  startOf(item: Item): number
}

interface Noted<Item> {
  item: Item
  /** The moment that the member knows of. */
  knownStart: number
  isGone?: boolean
}

interface Notes<Item> {
  /** When the server gave the list that was noted last. */
  answeredAt: number
  noted: Noted<Item>[]
}

/** What another version of the app has left costs only the news. */
function fitNotes<Item>({ shape }: AppointmentKind<Item>, stored: unknown): Notes<Item> {
  const row = { item: shape, knownStart: 'number', 'isGone?': 'boolean' } as const
  const fit = fitShape<Notes<Item>>(stored, { answeredAt: 'number', noted: [row] })
  return fit.fits ? fit.value : { answeredAt: 0, noted: [] }
}

function note<Item>(kind: AppointmentKind<Item>, list: Item[], answeredAt: number) {
  const notes = fitNotes(kind, storage.getObject(kind.key))
  // The disk may give back a list from before the last one, and so may another language.
  if (answeredAt <= notes.answeredAt) return
  const find = <One>(all: One[], itemOf: (one: One) => Item, item: Item) =>
    all.find((one) => isSameId(kind.idOf(itemOf(one)), kind.idOf(item)))
  const listed = list.map((item): Noted<Item> => {
    const before = find(notes.noted, (one) => one.item, item)
    return { item, knownStart: before?.knownStart ?? kind.startOf(item) }
  })
  const gone = notes.noted
    .filter(({ item }) => !find(list, (one) => one, item))
    .map((one) => ({ ...one, isGone: true }))
  // Once its hour has come, a list may lack an appointment because it is over.
  const noted = [...listed, ...gone].filter(({ item }) => kind.startOf(item) > Date.now())
  storage.setObject(kind.key, { answeredAt, noted } satisfies Notes<Item>)
}

/** For what the member has read, or has changed on this phone. The next list that holds it notes it anew. */
export function forgetAppointment<Item>(kind: AppointmentKind<Item>, id: Id) {
  const { noted } = fitNotes(kind, storage.getObject(kind.key))
  storage.setObject(kind.key, {
    // A page that lay below others may note only later what the server told before the change.
    answeredAt: Date.now(),
    noted: noted.filter(({ item }) => !isSameId(kind.idOf(item), id)),
  })
}

/**
 * Whether the member knew of any that was still to come when this was first drawn. If others have cancelled it, no list of
 * the server tells that there is something to read.
 */
export function useHasNoted(key: string) {
  const [stored] = useStoredObject(key)
  const [openedAt] = useState(Date.now)
  const notes = fitShape<Pick<Notes<unknown>, 'noted'>>(stored, { noted: [{ knownStart: 'number' }] })
  return notes.fits && notes.value.noted.some(({ knownStart }) => knownStart > openedAt)
}

/**
 * What others have cancelled or moved since the member last saw it, until they have read it or its hour has come. The
 * server's lists don't tell: such an appointment is missing there, or just stands at another hour.
 */
export function useChangedAppointments<Item>(kind: AppointmentKind<Item>, query: QueryResult<Item[]>) {
  const { data, dataUpdatedAt, isSuccess, isIncomplete } = query
  const isStaff = useAuthHelpers().superview
  const isWhole = isSuccess && !isIncomplete && !isStaff
  useEffect(() => {
    if (isWhole) note(kind, data, dataUpdatedAt)
  }, [isWhole, kind, data, dataUpdatedAt])

  const [stored] = useStoredObject<Notes<Item>>(kind.key)
  const { noted } = useMemo(() => fitNotes(kind, stored), [kind, stored])
  const now = useNow()
  return noted.filter(({ item, knownStart, isGone }) => {
    const start = kind.startOf(item)
    return !isStaff && start > now && (isGone || start !== knownStart)
  })
}
