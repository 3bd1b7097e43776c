import { storage } from '@/foundation/storage'
import { createStore, keepSaved, storeResetAction, type StoreDefinition } from './createStore'
import { preferencesActions, preferencesReducer, preferencesShape, type Preferences } from './preferences'

const notes = (state: string[] = [], action: { type: string }) =>
  action.type === 'note' ? [...state, 'x'] : state

const definition: StoreDefinition = {
  key: 'root',
  reducers: { preferences: preferencesReducer, notes, drafts: notes },
  saved: { preferences: preferencesShape, notes: ['string'] },
  reducersIgnoringStoreReset: ['preferences', 'gone'],
  version: 2,
}

test('a restart brings back the saved slices, and a reset only the reset-proof ones', () => {
  const store = createStore(definition)
  keepSaved(store, definition)
  store.dispatch(preferencesActions.updateEnv('stage'))
  store.dispatch({ type: 'note' })
  expect(createStore(definition).getState()).toMatchObject({
    preferences: { env: 'stage' },
    notes: ['x'],
    drafts: [],
  })

  store.dispatch(storeResetAction())
  expect(createStore(definition).getState()).toMatchObject({ preferences: { env: 'stage' }, notes: [] })
})

test.each([
  ['cut off', '{"version":2,"state":{"no', []],
  ['foreign', '[1,2]', []],
  ['without a state', '{"state":null}', []],
  ['with one bad slice', '{"version":2,"state":{"preferences":7,"notes":["kept"],"other":1}}', ['kept']],
  ['with one bad row', '{"version":2,"state":{"preferences":{"env":{}},"notes":[null,"kept"]}}', ['kept']],
])('a snapshot that is %s costs only what is broken', (_, text, expected) => {
  storage.setString('root', text)
  expect(createStore(definition).getState()).toEqual({
    preferences: { env: 'prod', isDogfoodEnabled: false, superviewId: null },
    notes: expected,
    drafts: [],
  })
})

test('only an older snapshot is migrated', () => {
  const migrating = { ...definition, migrate: (_: unknown, from: number) => ({ notes: [`from ${from}`] }) }
  const restoredFrom = (version: number) => {
    storage.setObject('root', { version, state: { notes: ['as saved'] } })
    return createStore(migrating).getState().notes
  }
  expect([1, 2, 3].map(restoredFrom)).toEqual([['from 1'], ['as saved'], ['as saved']])
})

test('a migration that fails costs nothing that still fits', () => {
  storage.setObject('root', { version: 1, state: { preferences: null, notes: ['unsent'] } })
  const migrate = (state: Record<string, unknown>) => ({
    ...state,
    env: (state.preferences as Preferences).env,
  })
  expect(createStore({ ...definition, migrate }).getState().notes).toEqual(['unsent'])
})
