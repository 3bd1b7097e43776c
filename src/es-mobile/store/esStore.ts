import {
  userNotificationReducer,
  userNotificationShape,
} from '@/shared/common-mobile/family/userNotification'
import {
  heldRequestShape,
  heldRequestsReducer,
} from '@/shared/common-mobile/papers/sending/queue/heldRequest'
import { defineStore, type StateOf } from '@/shared/common-mobile/store/createStore'
import { preferencesReducer, preferencesShape } from '@/shared/common-mobile/store/preferences'
import { authorization } from '../dashboard/authorisations/authorizationSlice'

/** Only what the app itself remembers: the server's records lie in the query cache. */
const reducers = {
  preferences: preferencesReducer,
  userNotification: userNotificationReducer,
  authorization: authorization.reducer,
  fileUploads: heldRequestsReducer,
}

export type EsState = StateOf<typeof reducers>

export const esStore = defineStore({
  key: 'esRoot',
  reducers,
  saved: {
    preferences: preferencesShape,
    userNotification: userNotificationShape,
    fileUploads: [heldRequestShape],
  },
  keptUntilSent: ['fileUploads'],
  reducersIgnoringStoreReset: ['preferences', 'userNotification'],
})
