import { isSameId } from '../core/cache/keys'
import { mutation, query, url, wholeList, type Id } from '../core/endpoints'
import type { BeneficiaryPrivacySettingType } from '../core/enums/members'
import { sendAndCheck } from '../core/sendAndCheck'
import type { FieldShapes } from '../core/shape'

/** Another adult of the policy. `id` is their insurance profile's. */
export interface RelatedProfile {
  id: number
  userId: number
  firstName: string
}

export const relatedProfileShape: FieldShapes<RelatedProfile> = {
  id: 'number',
  userId: 'number',
  firstName: 'string',
}

/** What one person (`userId`, `insuranceProfileId`) has set towards another. */
export interface PrivacySetting {
  userId: number
  insuranceProfileId?: number | null
  subjectInsuranceProfileId: number
  type: BeneficiaryPrivacySettingType
  value: boolean
}

const privacySettingShape: FieldShapes<PrivacySetting> = {
  userId: 'number',
  subjectInsuranceProfileId: 'number',
  type: 'string',
  value: 'boolean',
}

export type PrivacyChange = { userId: Id } & Pick<
  PrivacySetting,
  'subjectInsuranceProfileId' | 'type' | 'value'
>

/** Whether that user has switched this kind of setting on, towards the owner of that insurance profile. */
export const hasSet = (
  settings: PrivacySetting[],
  userId: Id,
  type: BeneficiaryPrivacySettingType,
  subjectId: Id,
) =>
  settings.some(
    (setting) =>
      setting.value &&
      setting.type === type &&
      isSameId(setting.userId, userId) &&
      isSameId(setting.subjectInsuranceProfileId, subjectId),
  )

const settingsOf = (userId: Id) => url<PrivacySetting[]>`/privacy/${userId}`

/** A setting that was left out would read as its opposite, so the list comes whole or not at all. */
export const usePrivacySettingQuery = query((userId: Id) => ({
  key: ['usePrivacySettingQuery', { userId }],
  get: settingsOf(userId),
  shape: wholeList(privacySettingShape),
}))

export const useSetPrivacySettingMutation = mutation({
  ifLost: 'settled',
  async send({ userId, subjectInsuranceProfileId, type, value }: PrivacyChange, { api, cache }) {
    const change = { subject_insurance_profile_id: subjectInsuranceProfileId, type, value }
    const settings = settingsOf(userId)
    // Told that nothing was saved, the member would press the switch again and undo it.
    await sendAndCheck(
      () => api.post(settings, change),
      async () => hasSet(await api.get(settings), userId, type, subjectInsuranceProfileId) === value,
    )
    // The switch would jump back until the settings are read again.
    await cache.refetchQueries({ queryKey: usePrivacySettingQuery.getKey(userId) })
  },
  refresh: 'all',
})
