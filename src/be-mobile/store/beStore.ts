import { pinCodeReducer, pinCodeShape } from '@/shared/common-mobile/app-lock/pinCodeSlice'
import {
  userNotificationReducer,
  userNotificationShape,
} from '@/shared/common-mobile/family/userNotification'
import { landingReducer, landingShape } from '@/shared/common-mobile/landing/landingSlice'
import {
  heldRequestShape,
  heldRequestsReducer,
} from '@/shared/common-mobile/papers/sending/queue/heldRequest'
import { defineStore } from '@/shared/common-mobile/store/createStore'
import { preferencesReducer, preferencesShape } from '@/shared/common-mobile/store/preferences'
import {
  flexbenDependentLinkingStateReducer,
  flexbenDependentLinkingStateShape,
} from '../dashboard/family/flexben/slice'

/** Only what the app itself remembers: the server's records lie in the query cache. */
const reducers = {
  preferences: preferencesReducer,
  landing: landingReducer,
  userNotification: userNotificationReducer,
  flexbenDependentLinkingState: flexbenDependentLinkingStateReducer,
  pinCode: pinCodeReducer,
  fileUploads: heldRequestsReducer,
}

export const beStore = defineStore({
  key: 'beRoot',
  reducers,
  saved: {
    preferences: preferencesShape,
    landing: landingShape,
    userNotification: userNotificationShape,
    flexbenDependentLinkingState: flexbenDependentLinkingStateShape,
    pinCode: pinCodeShape,
    fileUploads: [heldRequestShape],
  },
  keptUntilSent: ['fileUploads'],
  reducersIgnoringStoreReset: ['preferences', 'landing', 'userNotification', 'pinCode'],
})
