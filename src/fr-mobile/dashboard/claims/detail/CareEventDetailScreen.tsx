import { useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useCareEventPublicQuery, useCareEventsPublicQuery } from '@/api-sdk/fr/insurance/careEvents'
import { useInsuranceProfileQuery } from '@/api-sdk/fr/insurance/insuranceProfile'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { useOpen, type FrScreen } from '../../../typed'
import { getCareEventBeneficiaryFirstName, hasCaresFromMultipleBeneficiaries } from '../careEventRules'
import { SharedCareEventDetail } from './SharedCareEventDetail'

export default function CareEventDetailScreen({ route }: FrScreen<'CareEventDetail'>) {
  const { careEventId } = route.params
  const open = useOpen()
  const userId = useCurrentUserId()
  const profile = useInsuranceProfileQuery(userId)
  const careEvents = useCareEventsPublicQuery(profile.data?.id)
  const beneficiaries = useBeneficiariesQuery(userId)
  const careEvent = useCareEventPublicQuery(careEventId).data

  // These only give the first name. Once one has failed, the claim is shown without it.
  const isNameComing = [profile, careEvents, beneficiaries].some(
    (query) => query.isLoading && !query.isFetched,
  )
  if (isNameComing) return <LoadingScreenContainer />

  const beneficiaryFirstName =
    careEvent && careEvents.data && hasCaresFromMultipleBeneficiaries(careEvents.data)
      ? getCareEventBeneficiaryFirstName({ careEvent, beneficiaries: beneficiaries.data })
      : undefined
  return <SharedCareEventDetail {...{ careEventId, beneficiaryFirstName, open }} />
}
