import { landingReducer, landingShape } from '@/shared/common-mobile/landing/landingSlice'
import { defineStore, type StateOf } from '@/shared/common-mobile/store/createStore'
import { preferencesReducer, preferencesShape } from '@/shared/common-mobile/store/preferences'

/** Only what the app itself remembers: the server's records lie in the query cache. */
const reducers = {
  preferences: preferencesReducer,
  landing: landingReducer,
}

export type BeState = StateOf<typeof reducers>

export const beStore = defineStore({
  key: 'beRoot',
  reducers,
  saved: {
    preferences: preferencesShape,
    landing: landingShape,
  },
  reducersIgnoringStoreReset: ['preferences', 'landing'],
})
