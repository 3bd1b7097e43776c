import { privacySettingShape, type PrivacyChange, type PrivacySetting } from '../../common/privacy'
import { mutation, query, url, wholeList, type Id } from '../../core'
import { QueryKeyTag } from '../keys'

/** A setting that was left out would read as its opposite, so the list comes whole or not at all. */
export const usePrivacySettingQuery = query((userId: Id) => ({
  key: [QueryKeyTag.IndividualApi, { userId }, 'PrivacySetting'],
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
