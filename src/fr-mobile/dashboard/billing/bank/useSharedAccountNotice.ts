import { isSameId, listedSoFar, useCurrentUserId, type Id } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { formatStringList } from '@/foundation/strings'
import { getNonEndedNorCancelledBeneficiaries } from '../../../identity/family'
import { useT } from '../../../typed'

/**
 * Stands where the account for somebody's reimbursements is replaced, and names the relatives who are paid into it too.
 * Each has it on file for themselves, so they stay on it: after a separation, it may be the other parent's alone.
 */
export function useSharedAccountNotice(ownerId: Id | null) {
  const t = useT()
  const me = useCurrentUserId()
  const family = listedSoFar(useBeneficiariesQuery(me).data)
  const iban = family.find(({ userId }) => isSameId(userId, ownerId))?.currentSettlementIban?.iban
  const others = getNonEndedNorCancelledBeneficiaries(family).filter(
    ({ userId, currentSettlementIban: account }) =>
      !isSameId(userId, ownerId) && !isSameId(userId, me) && account?.iban === iban,
  )
  return iban && others.length
    ? t('app:updateSettlementIbanScreen.sharedWith', {
        names: formatStringList(others.map(({ firstName }) => firstName ?? '')),
      })
    : undefined
}
