import { isSameId, listedSoFar, useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useAddressQuery } from '@/api-sdk/fr/profile/user'
import { formatStringList } from '@/foundation/strings'
import { useT } from '../typed'

/** Stands where the member changes an address: names the others who have the same record, and so move along. */
export function useMovesAlong(addressId: number | undefined) {
  const t = useT()
  const me = useCurrentUserId()
  const family = listedSoFar(useBeneficiariesQuery(me).data)
  // Whoever has left and come back is in the list twice.
  const others = [...new Set(family.map(({ userId }) => userId))].filter(
    (id) => addressId && !isSameId(id, me),
  )
  const addresses = useAddressQuery.many(others)
  const names = others
    .filter((_, index) => addresses[index]?.data?.id === addressId)
    .map((id) => family.find(({ userId }) => userId === id)?.firstName ?? '')
  return names.length
    ? t('app:updateBeneficiaryProfileScreen.body.address.movesAlong', { names: formatStringList(names) })
    : undefined
}
