import {
  combineReducers,
  configureStore,
  type Reducer,
  type Store,
  type UnknownAction,
} from '@reduxjs/toolkit'
import { Logger } from '@/foundation/logger'
import { storage } from '@/foundation/storage'

type State = Record<string, unknown>

export interface StoreDefinition {
  /** The key of the saved snapshot. */
  key: string
  /** Every store has `preferences`. */
  reducers: Record<string, (state: never, action: never) => unknown>
  /** The slices that are saved; without it, all. */
  persisted?: readonly string[]
  /** The slices that survive a sign-out. */
  reducersIgnoringStoreReset?: readonly string[]
  version?: number
  /** Brings the slices of an older snapshot up to `version`. */
  migrate?(state: State, fromVersion: number): State
}

const RESET = 'store/RESET'
export const storeResetAction = () => ({ type: RESET, payload: null })

const pick = (state: State, keys: readonly string[]) =>
  Object.fromEntries(Object.entries(state).filter(([key]) => keys.includes(key)))

export function createRootReducer({
  reducers,
  reducersIgnoringStoreReset = [],
}: Omit<StoreDefinition, 'key'>) {
  const combined = combineReducers(reducers as Record<string, Reducer>)
  return (state: State | undefined, action: UnknownAction): State =>
    combined(state && action.type === RESET ? pick(state, reducersIgnoringStoreReset) : state, action)
}

const savedKeys = ({ reducers, persisted }: StoreDefinition) => persisted ?? Object.keys(reducers)
const kindOf = (value: unknown) => Object.prototype.toString.call(value)

/** A slice of the wrong kind starts afresh, and costs no other. */
function restore(definition: StoreDefinition, initial: State): State {
  const { key, version = 0, migrate } = definition
  const snapshot = storage.getObject<{ version?: number; state?: State }>(key)
  try {
    const { version: savedVersion = -1, state = {} } = snapshot ?? {}
    const current = snapshot && migrate && savedVersion < version ? migrate(state, savedVersion) : state
    const slices = Object.entries(pick(current, savedKeys(definition)))
    return Object.fromEntries(
      slices.filter(([name, saved]) => initial[name] === null || kindOf(saved) === kindOf(initial[name])),
    )
  } catch {
    Logger.warn('Could not restore the store', { key })
    return {}
  }
}

/** Storage is synchronous, so the store is restored before its first reader. */
export function createStore(definition: StoreDefinition) {
  const reducer = createRootReducer(definition)
  return configureStore({
    reducer,
    preloadedState: restore(definition, reducer(undefined, { type: 'store/PROBE' })),
    middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: { warnAfter: 1000 } }),
    devTools: __DEV__,
  })
}

/** Writes the snapshot whenever a saved slice has changed. Returns the function that stops it. */
export function keepSaved(store: Store<State>, definition: StoreDefinition) {
  const keys = savedKeys(definition)
  let written: State = {}
  const save = () => {
    const state = pick(store.getState(), keys)
    if (keys.every((key) => state[key] === written[key])) return
    written = state
    storage.setObject(definition.key, { version: definition.version ?? 0, state })
  }
  save()
  return store.subscribe(save)
}
