import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { PecRequest } from '@/api-sdk/fr/records/policy'
import type { LocationSuggestion } from '@/shared/common-mobile/places/searchPlaces'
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

/** The hospital stays that the member has asked for on this phone. */
export type AskedStay = Pick<PecRequest, 'careDate' | 'establishment'>
const askedStays = createSlice({
  name: 'askedStays',
  initialState: [] as AskedStay[],
  reducers: { add: (stays, { payload }: PayloadAction<AskedStay>) => [...stays, payload] },
})
export const askedStaysReducer = askedStays.reducer
export const { add: askedStaysAddAction } = askedStays.actions

interface HelpCenter {
  selfHelpSections?: SelfHelpSection[]
  selfHelpMap?: SelfHelpMap
  /** When the content is to be loaded again; null means now. */
  selfHelpCacheExpiration?: number | null
}
const helpCenter = createSlice({
  name: 'helpCenter',
  initialState: {} as HelpCenter,
  reducers: { update: (state, { payload }: PayloadAction<HelpCenter>) => ({ ...state, ...payload }) },
})
export const HelpCenterReducer = helpCenter.reducer
export const { update: helpCenterUpdateAction } = helpCenter.actions

const userHashForIntercom = createSlice({
  name: 'userHashForIntercom',
  initialState: {} as Record<string, string>,
  reducers: { sync: (_, { payload }: PayloadAction<Record<string, string>>) => payload },
})
export const UserHashForIntercomReducer = userHashForIntercom.reducer
export const { sync: userHashForIntercomSyncAction } = userHashForIntercom.actions

/** The newest place stands first. */
const mapLocationHistory = createSlice({
  name: 'kivoMapLocationHistory',
  initialState: [] as LocationSuggestion[],
  reducers: { sync: (_, { payload }: PayloadAction<LocationSuggestion[]>) => payload },
})
export const kivoMapLocationHistoryReducer = mapLocationHistory.reducer
export const { sync: mapLocationHistorySyncAction } = mapLocationHistory.actions

/** Which of the member's notices have been seen, and so need no badge. */
export interface AppBadges {
  tpCardStatus?: { viewed: boolean }
}
const appBadges = createSlice({
  name: 'appBadgeNotifications',
  initialState: null as AppBadges | null,
  reducers: { update: (state, { payload }: PayloadAction<AppBadges>) => ({ ...state, ...payload }) },
})
export const AppBadgeNotificationReducer = appBadges.reducer
export const { update: appBadgeNotificationUpdateAction } = appBadges.actions
