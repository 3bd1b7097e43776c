// What members' web pages show of a relative's insurance. No app calls it.
import { query, url, type Id } from '../core'
import { normalizeKey } from '../core/cache/keys'

/** Once it is there, all else is read anew: that once, or the refresh would call itself for ever. */
export const useGetInsuranceProfileQuery = query((beneficiaryInsuranceProfileId: Id) => {
  const key = ['useGetInsuranceProfileQuery', { beneficiaryInsuranceProfileId }]
  return {
    key,
    get: url`/insurance_profiles/${beneficiaryInsuranceProfileId}`,
    feed(_profile, { cache }) {
      if (cache.getQueryData(normalizeKey(key)) === undefined) void cache.invalidateQueries()
    },
  }
})
