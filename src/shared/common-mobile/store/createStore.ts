import {
  combineReducers,
  configureStore,
  type Reducer,
  type Store,
  type UnknownAction,
} from '@reduxjs/toolkit'
import { fitShape, type AnyShape, type Shape } from '@/api-sdk/core/shape'
import { Logger } from '@/foundation/logger'
import { storage } from '@/foundation/storage'

type State = Record<string, unknown>

export interface StoreDefinition {
  /** The key of the saved snapshot. */
  key: string
  /** Every store has `preferences`. */
  reducers: Record<string, (state: never, action: never) => unknown>
  /** The slices that are saved, each with the shape that it must have when it comes back from the disk. */
  saved: Record<string, AnyShape | undefined>
  /** The slices that survive a sign-out. */
  reducersIgnoringStoreReset?: readonly string[]
  /**
   * What only this phone has, such as unsent papers. It survives what the member didn't ask for: a failed start, or a
   * sign-in that the server ended.
   */
  keptUntilSent?: readonly string[]
  version?: number
  /** Brings the slices of an older snapshot up to `version`. */
  migrate?(state: State, fromVersion: number): State
}

export type StateOf<Reducers extends StoreDefinition['reducers']> = {
  [Name in keyof Reducers]: ReturnType<Reducers[Name]>
}

/** Lets the compiler hold each shape against its slice's type. */
export const defineStore = <Reducers extends StoreDefinition['reducers']>(
  definition: Omit<StoreDefinition, 'reducers' | 'saved'> & {
    reducers: Reducers
    saved: NoInfer<{ [Name in keyof Reducers]?: Shape<StateOf<Reducers>[Name]> }>
  },
) => definition as StoreDefinition

const RESET = 'store/RESET'
export const storeResetAction = ({ keepsUnsent = false } = {}) => ({ type: RESET, payload: { keepsUnsent } })

const pick = (state: State, keys: readonly string[]) =>
  Object.fromEntries(Object.entries(state).filter(([key]) => keys.includes(key)))

export function createRootReducer({
  reducers,
  reducersIgnoringStoreReset = [],
  keptUntilSent = [],
}: Omit<StoreDefinition, 'key' | 'saved'>) {
  const combined = combineReducers(reducers as Record<string, Reducer>)
  const isReset = (action: UnknownAction): action is ReturnType<typeof storeResetAction> =>
    action.type === RESET
  return (state: State | undefined, action: UnknownAction): State => {
    if (!state || !isReset(action)) return combined(state, action)
    const kept = action.payload.keepsUnsent ? keptUntilSent : []
    return combined(pick(state, [...reducersIgnoringStoreReset, ...kept]), action)
  }
}

/** A failure costs only what the new shapes refuse: neither the lock nor an unsent paper. */
function bringUpToDate({ key, version = 0, migrate }: StoreDefinition, state: State, savedVersion: number) {
  try {
    return migrate && savedVersion < version ? migrate(state, savedVersion) : state
  } catch {
    Logger.error('Could not migrate the store', { key, savedVersion })
    return state
  }
}

/** A row that doesn't fit is left out. A slice that doesn't fit starts afresh, and costs no other. */
function restore(definition: StoreDefinition): State {
  const { key, saved } = definition
  const snapshot = storage.getObject<{ version?: number; state?: State }>(key)
  try {
    const { version: savedVersion = -1, state = {} } = snapshot ?? {}
    const current = snapshot ? bringUpToDate(definition, state, savedVersion) : {}
    const restored: State = {}
    for (const [slice, shape] of Object.entries(saved)) {
      if (!shape || !(slice in current)) continue
      const fit = fitShape(current[slice], shape)
      if (fit.faults.length) Logger.warn('A saved slice has another shape', { slice, faults: fit.faults })
      if (fit.fits) restored[slice] = fit.value
    }
    return restored
  } catch {
    Logger.warn('Could not restore the store', { key })
    return {}
  }
}

/** Storage is synchronous, so the store is restored before its first reader. */
export function createStore(definition: StoreDefinition) {
  return configureStore({
    reducer: createRootReducer(definition),
    preloadedState: restore(definition),
    middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: { warnAfter: 1000 } }),
    devTools: __DEV__,
  })
}

/** Writes the snapshot whenever a saved slice has changed. Returns the function that stops it. */
export function keepSaved(store: Store<State>, definition: StoreDefinition) {
  const keys = Object.keys(definition.saved)
  let written: State = {}
  const save = () => {
    const state = pick(store.getState(), keys)
    if (keys.every((key) => state[key] === written[key])) return
    written = state
    const {
      key,
      version = 0,
      reducersIgnoringStoreReset: keptAtSignOut = [],
      keptUntilSent = [],
    } = definition
    storage.setObject(key, { version, state, keptAtSignOut, keptUntilSent })
  }
  save()
  return store.subscribe(save)
}

/**
 * Does to a snapshot what the reset does to a store, and tells whether the key holds one.
 * A snapshot names the slices that it keeps, since its country's code may not be loaded.
 */
export function resetSnapshot(key: string, keepsUnsent: boolean) {
  if (!storage.getString(key)?.startsWith('{')) return false
  const snapshot = storage.getObject<{ state?: State; keptAtSignOut?: string[]; keptUntilSent?: string[] }>(
    key,
  )
  if (!snapshot?.state || !Array.isArray(snapshot.keptAtSignOut)) return false
  const kept = [...snapshot.keptAtSignOut, ...((keepsUnsent && snapshot.keptUntilSent) || [])]
  storage.setObject(key, { ...snapshot, state: pick(snapshot.state, kept) })
  return true
}

/** After a failed start. What outlasts a sign-out stays too: it holds the lock and the server that the sign-in is for. */
export function dropSnapshot({ key, reducersIgnoringStoreReset = [], keptUntilSent = [] }: StoreDefinition) {
  const snapshot = storage.getObject<{ state?: State }>(key)
  const kept = [...reducersIgnoringStoreReset, ...keptUntilSent]
  if (snapshot?.state) storage.setObject(key, { ...snapshot, state: pick(snapshot.state, kept) })
}
