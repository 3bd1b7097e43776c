import type { Id } from '@/api-sdk/core'
import { SurcomplementairePeriodType, TeletransmissionStatus } from '@/api-sdk/fr/enums/members'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useGetAvailableCareTypes } from '@/api-sdk/fr/insurance/documentRecognition'
import { useTeletransmissionStatusQuery } from '@/api-sdk/fr/insurance/teletransmission'
import { HUB_KEY_BY_SUBCATEGORY } from './unneededDocuments'

type GivenId = Id | null | undefined

/** The cares that one person of the member's household can send papers for, with the papers that each needs. */
export function useGetAvailableCareTypesForBeneficiary(
  userId: GivenId,
  insuranceProfileId: GivenId,
  { enabled = true } = {},
) {
  const askedFor = enabled ? userId : undefined
  const beneficiaries = useBeneficiariesQuery(askedFor)
  const links = useTeletransmissionStatusQuery({ userId: askedFor })
  const person = beneficiaries.data?.find(
    (one) => String(one.insuranceProfileId) === String(insuranceProfileId),
  )
  return useGetAvailableCareTypes(
    {
      surco: person?.surcomplementaireStatusToDisplay === SurcomplementairePeriodType.Surcomplementaire,
      activeTT: links.data?.[insuranceProfileId ?? '']?.status === TeletransmissionStatus.Active,
    },
    { enabled: enabled && !beneficiaries.isPending && !links.isPending },
  )
}

export function useCareTypeHubFromSubcategory(
  userId: GivenId,
  insuranceProfileId: GivenId,
  subcategory: string | null | undefined,
  skip: boolean,
  isReady: boolean,
) {
  const { data } = useGetAvailableCareTypesForBeneficiary(userId, insuranceProfileId, {
    enabled: !skip && isReady,
  })
  return data?.careTypeHubs.find(({ key }) => key === HUB_KEY_BY_SUBCATEGORY.get(subcategory))
}
