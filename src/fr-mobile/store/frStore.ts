import { orNull } from '@/api-sdk/core/shape'
import { BeneficiariesReducer } from '@/api-sdk/fr/store/beneficiaries'
import { ApiReducer } from '@/api-sdk/fr/store/normalized'
import { resourceReducers } from '@/api-sdk/fr/store/resources'
import { healthExerciseReducer, healthExercisesShape } from '@/features/programs/exercises/healthExercises'
import { healthProgramReducer, healthProgramsShape } from '@/features/programs/state/healthPrograms'
import { migrationConfig } from '@/features/programs/state/migrations'
import { pinCodeReducer, pinCodeShape } from '@/shared/common-mobile/app-lock/pinCodeSlice'
import { landingReducer, landingShape } from '@/shared/common-mobile/landing/landingSlice'
import { defineStore, type StateOf } from '@/shared/common-mobile/store/createStore'
import { preferencesReducer, preferencesShape } from '@/shared/common-mobile/store/preferences'
import * as slices from './slices'
import { TmpBeneficiaryReducer } from './tmpBeneficiary'
import { UserFeedbackReducer } from './userFeedback'
import { FileUploadReducer, fileUploadShape, type FileUpload } from '../dashboard/papers/uploads/fileUploads'

const reducers = {
  ...resourceReducers,
  api: ApiReducer,
  appBadgeNotifications: slices.AppBadgeNotificationReducer,
  appRating: slices.appRatingReducer,
  askedStays: slices.askedStaysReducer,
  beneficiaries: BeneficiariesReducer,
  fileUploads: FileUploadReducer,
  healthExercises: healthExerciseReducer,
  healthPrograms: healthProgramReducer,
  helpCenter: slices.HelpCenterReducer,
  kivoMapLocationHistory: slices.kivoMapLocationHistoryReducer,
  landing: landingReducer,
  pinCode: pinCodeReducer,
  postOnboarding: slices.postOnboardingReducer,
  preferences: preferencesReducer,
  tmpBeneficiary: TmpBeneficiaryReducer,
  userFeedback: UserFeedbackReducer,
  userHashForIntercom: slices.UserHashForIntercomReducer,
}

/** Whoever reads the uploads asks for papers of a category, and so never meets a message. */
export type FrState = Omit<StateOf<typeof reducers>, 'fileUploads'> & { fileUploads: FileUpload[] }

export const frStore = defineStore({
  key: 'frRoot',
  ...migrationConfig,
  reducers,
  saved: {
    appBadgeNotifications: orNull({ 'tpCardStatus?': { viewed: 'boolean' } }),
    appRating: { 'lastPresentedAt?': 'number' },
    askedStays: [{ careDate: 'string', 'establishment?': 'string' }],
    fileUploads: [fileUploadShape],
    healthExercises: healthExercisesShape,
    healthPrograms: healthProgramsShape,
    helpCenter: {
      'selfHelpSections?': [{ id: 'string', title: 'string' }],
      'selfHelpMap?': { 'contents?': { '*': { id: 'string', title: 'string', feedbackButtons: 'boolean' } } },
      'selfHelpCacheExpiration?': 'number',
    },
    kivoMapLocationHistory: [
      { id: 'string', label: 'string', 'subLabel?': 'string', coordinates: { lat: 'number', lng: 'number' } },
    ],
    landing: landingShape,
    pinCode: pinCodeShape,
    postOnboarding: {},
    preferences: preferencesShape,
    tmpBeneficiary: { referentSsns: ['string'], 'startDate?': 'string', lang: 'string' },
    userFeedback: [{}],
    userHashForIntercom: { '*': 'string' },
    // No screen reads the copies of server records, so none of their fields is relied on.
    api: {},
    beneficiaries: [{}],
    company: {},
    individualAddress: {},
    individualContract: {},
    individualPriceRules: [{}],
    insuranceCompanies: [{}],
    insuranceDocumentsPublic: [{}],
    insuranceProfile: {},
    policy: {},
    tpCard: {},
    user: {},
  },
  // What a member has written in an exercise is on their phone alone.
  keptUntilSent: ['fileUploads', 'healthExercises'],
  reducersIgnoringStoreReset: [
    'appBadgeNotifications',
    'landing',
    'preferences',
    'appRating',
    'pinCode',
    'healthPrograms',
  ],
})
