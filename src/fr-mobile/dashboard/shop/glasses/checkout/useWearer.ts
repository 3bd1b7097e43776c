import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useCurrentUser } from '@/api-sdk/fr/profile/user'
import { useGlassesCheckout } from './context'

/** Who will wear the glasses, as the insurer knows them. */
export function useWearer() {
  const { id: userId } = useCurrentUser()
  const { beneficiary } = useGlassesCheckout().checkout
  const query = useBeneficiariesQuery(userId)
  const wearerId = beneficiary?.userId ?? userId
  return {
    query,
    wearerId,
    wearer: query.data?.find((one) => one.userId === wearerId),
    isSelf: wearerId === userId,
  }
}
