import { BeneficiariesReducer } from '@/api-sdk/fr/store/beneficiaries'
import { ApiReducer } from '@/api-sdk/fr/store/normalized'
import { resourceReducers } from '@/api-sdk/fr/store/resources'
import { landingReducer } from '@/shared/common-mobile/landing/landingSlice'
import type { StoreDefinition } from '@/shared/common-mobile/store/createStore'
import { preferencesReducer } from '@/shared/common-mobile/store/preferences'
import { FileUploadReducer } from '../dashboard/papers/uploads/fileUploads'
import * as slices from './slices'
import { TmpBeneficiaryReducer } from './tmpBeneficiary'
import { UserFeedbackReducer } from './userFeedback'

const reducers = {
  ...resourceReducers,
  api: ApiReducer,
  appBadgeNotifications: slices.AppBadgeNotificationReducer,
  appRating: slices.appRatingReducer,
  beneficiaries: BeneficiariesReducer,
  fileUploads: FileUploadReducer,
  helpCenter: slices.HelpCenterReducer,
  kivoMapLocationHistory: slices.kivoMapLocationHistoryReducer,
  landing: landingReducer,
  postOnboarding: slices.postOnboardingReducer,
  preferences: preferencesReducer,
  pushNotificationTokens: slices.PushNotificationTokensReducer,
  tmpBeneficiary: TmpBeneficiaryReducer,
  userFeedback: UserFeedbackReducer,
  userHashForIntercom: slices.UserHashForIntercomReducer,
}

export type FrState = { [Name in keyof typeof reducers]: ReturnType<(typeof reducers)[Name]> }

export const frStore: StoreDefinition = {
  key: 'frRoot',
  version: 16,
  reducers,
  reducersIgnoringStoreReset: [
    'appBadgeNotifications',
    'landing',
    'preferences',
    'appRating',
    'pinCode',
    'healthPrograms',
  ],
}
