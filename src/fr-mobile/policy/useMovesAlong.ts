import { useState } from 'react'
import { isRefusal, isSameId, listedSoFar, useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesFromPolicyQuery, useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { useAddressQuery } from '@/api-sdk/fr/profile/user'
import { formatStringList } from '@/foundation/strings'
import { ADULT_AGE, isUnderAgeOf } from '../identity/family'
import { useT } from '../typed'
import { useOtherCovers } from './otherCovers'

/**
 * Stands where the member changes an address: names the others who have the same record, and so move along. Nobody moves
 * them without knowing, so the page waits for what is `pending`. Whose address the member may not read is no reason to
 * wait: that would keep them from changing their own.
 *
 * Whom a former cover insured with the member may have the same record still, and the server doesn't tell where they
 * live. So the change goes to the record `id`; without one, to a new record that is the member's alone.
 */
export function useMovesAlong(addressId: number | undefined) {
  const t = useT()
  const me = useCurrentUserId()
  const household = useBeneficiariesQuery(me)
  const family = listedSoFar(household.data)
  // Whoever has left and come back is in the list twice.
  const others = [...new Set(family.map(({ userId }) => userId))].filter(
    (id) => addressId && !isSameId(id, me),
  )
  const addresses = useAddressQuery.many(others)
  const sharing = others
    .filter((_, index) => addresses[index]?.data?.id === addressId)
    .flatMap((id) => family.find(({ userId }) => userId === id) ?? [])
  const policy = useUserPolicyQuery(me)
  const otherCovers = useOtherCovers()
  const policyIds = listedSoFar(otherCovers).flatMap(({ policyId }) => policyId ?? [])
  const formerFamilies = useBeneficiariesFromPolicyQuery.many([...new Set(policyIds)])
  const leftBehind = formerFamilies
    .flatMap(({ data }) => {
      const people = listedSoFar(data)
      const own = people.find(({ userId }) => isSameId(userId, me))
      // Whoever was insured there as a child has a home of their own by now. Who joined later never shared the member's.
      return own?.type === 'child'
        ? []
        : people.filter(({ startDate }) => startDate <= (own?.endDate ?? startDate))
    })
    .filter((one) => !family.some(({ userId }) => userId === one.userId))
  const moving = [...sharing, ...leftBehind]
  // A relative who joins meanwhile doesn't take the page away from whoever is typing.
  const [wasKnown, setWasKnown] = useState(false)
  const pending = [household, ...addresses, ...(sharing.length ? [policy, ...formerFamilies] : [])].filter(
    ({ data, error }) => data === undefined && !isRefusal(error),
  )
  if (addressId && !pending.length && !wasKnown) setWasKnown(true)
  return {
    id: sharing.length || otherCovers?.length === 0 ? addressId : undefined,
    pending: addressId && !wasKnown ? pending : [],
    notice: sharing.length
      ? [
          t('app:updateBeneficiaryProfileScreen.body.address.movesAlong', {
            names: formatStringList([...new Set(moving.map(({ firstName }) => firstName ?? ''))]),
          }),
          // A young child moves with their parents.
          ...(moving.some((one) => !isUnderAgeOf(one, ADULT_AGE))
            ? [t('app:updateBeneficiaryProfileScreen.body.address.apart')]
            : []),
        ].join(' ')
      : undefined,
  }
}
