import { relatedProfileShape, type RelatedProfile } from '../common/privacy'
import { query, url, wholeList, type Id } from '../core/endpoints'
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
