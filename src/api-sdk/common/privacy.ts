import type { BeneficiaryPrivacySettingType } from '../core/enums/members'
import type { FieldShapes } from '../core/shape'
import type { Id } from '../core/url'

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
  insuranceProfileId: number
  subjectInsuranceProfileId: number
  type: BeneficiaryPrivacySettingType
  value: boolean
}

export const privacySettingShape: FieldShapes<PrivacySetting> = {
  userId: 'number',
  insuranceProfileId: 'number',
  subjectInsuranceProfileId: 'number',
  type: 'string',
  value: 'boolean',
}

export type PrivacyChange = { userId: Id } & Pick<
  PrivacySetting,
  'subjectInsuranceProfileId' | 'type' | 'value'
>
