import {
  privacySettingShape,
  relatedProfileShape,
  type PrivacyChange,
  type PrivacySetting,
  type RelatedProfile,
} from '../common/privacy'
import { mutation, query, url, wholeList, type Id } from '../core/endpoints'
import { QueryKeyTag } from './keys'

export const useUserRelatedProfilesQuery = query((userId: Id) => ({
  key: [QueryKeyTag.ProfileApi, 'useUserRelatedProfilesQuery', { userId }],
  get: url<RelatedProfile[]>`/users/${userId}/related_profiles`,
  shape: wholeList(relatedProfileShape),
}))

export const useInsuranceProfileQuery = query((userId: Id) => ({
  key: [QueryKeyTag.ProfileApi, 'useInsuranceProfileQuery', { userId }],
  get: url<{ id: number }>`/users/${userId}/insurance_profile`,
  shape: { id: 'number' },
}))

/** A setting that was left out would read as its opposite, so the list comes whole or not at all. */
export const usePrivacySettingQuery = query((userId: Id) => ({
  key: [QueryKeyTag.ProfileApi, 'usePrivacySettingQuery', { userId }],
  get: url<PrivacySetting[]>`/privacy/${userId}`,
  shape: wholeList(privacySettingShape),
}))

export const useSetPrivacySettingMutation = mutation({
  async send({ userId, subjectInsuranceProfileId, type, value }: PrivacyChange, { api, cache }) {
    await api.post(url`/privacy/${userId}`, {
      subject_insurance_profile_id: subjectInsuranceProfileId,
      type,
      value,
    })
    // The switch would jump back until the settings are read again.
    await cache.refetchQueries({ queryKey: usePrivacySettingQuery.getKey(userId) })
  },
  refresh: 'all',
})
