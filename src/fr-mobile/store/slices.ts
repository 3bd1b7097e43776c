import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { baseAction, merge, reducerOf, type Fields } from '@/api-sdk/fr/store/kit'
import type { SelfHelpMap, SelfHelpSection } from '../dashboard/help/self-help/records'

export const { reducer: appRatingReducer, actions: appRatingActions } = createSlice({
  name: 'appRating',
  initialState: { lastPresentedAt: null as number | null },
  reducers: {
    updateLastPresentedAt: (_, { payload }: PayloadAction<number>) => ({ lastPresentedAt: payload }),
  },
})

export type PostOnboardingReason = 'onboarding' | 'login'

export const { reducer: postOnboardingReducer, actions: postOnboardingActions } = createSlice({
  name: 'postOnboarding',
  initialState: {} as { postOnboardingReason?: PostOnboardingReason },
  reducers: {
    updatePostOnboardingReason: (_, { payload }: PayloadAction<PostOnboardingReason | undefined>) => ({
      postOnboardingReason: payload,
    }),
  },
})

interface HelpCenter {
  selfHelpSections?: SelfHelpSection[]
  selfHelpMap?: SelfHelpMap
  /** When the content is to be loaded again; null means now. */
  selfHelpCacheExpiration?: number | null
}
export const helpCenterUpdateAction = baseAction<HelpCenter>('fr-shared/helpcenter/UPDATE')
export const HelpCenterReducer = reducerOf<HelpCenter>({}, { [helpCenterUpdateAction.type]: merge })

export const userHashForIntercomSyncAction = baseAction<Fields>('kivo-web/userHashForIntercom/SYNC')
export const UserHashForIntercomReducer = reducerOf<Fields>(
  {},
  { [userHashForIntercomSyncAction.type]: (_, hash: Fields) => ({ ...hash }) },
)

export interface MapLocation {
  label: string
  subLabel?: string
  icon: string
}
export const mapLocationHistorySyncAction = baseAction<MapLocation[]>(
  'kivo-mobile/UPDATE_MAP_LOCATION_HISTORY',
)
export const kivoMapLocationHistoryReducer = reducerOf<MapLocation[]>([], {
  [mapLocationHistorySyncAction.type]: (_, newestFirst: MapLocation[]) => newestFirst,
})

/** Which of the member's notices have been seen, and so need no badge. */
export interface AppBadges {
  tpCardStatus?: { viewed: boolean }
}
export const appBadgeNotificationUpdateAction = baseAction<AppBadges>(
  'kivo-mobile/UPDATE_APP_BADGE_NOTIFICATION_STATE',
)
export const AppBadgeNotificationReducer = reducerOf<AppBadges | null>(null, {
  [appBadgeNotificationUpdateAction.type]: (state, badges: AppBadges) => ({ ...state, ...badges }),
})

/** The token that the server knows, and the id under which sign-out deletes it there. */
interface PushRegistration {
  registrationToken?: string
  id?: number
}
export const pushNotificationTokensSyncAction = baseAction<PushRegistration | null>(
  'kivo-mobile/PUSH_NOTIFICATION_TOKENS_SYNC',
)
export const PushNotificationTokensReducer = reducerOf<PushRegistration | null>(null, {
  [pushNotificationTokensSyncAction.type]: (state, fields: PushRegistration | null) =>
    fields && { ...state, ...fields },
})
