import { usePrivacySettingQuery } from '@/api-sdk/common/privacy'
import { useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useInsuranceProfileQuery } from '@/api-sdk/fr/insurance/insuranceProfile'
import { useCreatePecRequestIntercomTicketMutation } from '@/api-sdk/fr/insurance/pecRequests'
import { showToast } from '@/design-system'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { beneficiariesToShow } from '../../../policy/beneficiariesToShow'
import { isInsuredElsewhereFirst } from '../../../policy/otherInsurer'
import { useTypedDispatch } from '../../../store/hooks'
import { askedStaysAddAction } from '../../../store/slices'
import { useOpen, useT, type FrScreen } from '../../../typed'
import { NoCover } from './NoCover'
import { OtherInsurerFirst } from './OtherInsurerFirst'
import { canBeRequested, coveredAmong, toUnsentRequest, type Stay } from './stay'
import { StayForm } from './StayForm'

export default function HospitalPECRequestFormScreen({ navigation }: FrScreen<'HospitalPECRequestForm'>) {
  const t = useT()
  const userId = useCurrentUserId()
  const profile = useInsuranceProfileQuery(userId)
  const household = useBeneficiariesQuery(userId)
  const privacy = usePrivacySettingQuery(userId).data
  const { mutateAsync: request } = useCreatePecRequestIntercomTicketMutation()
  const leave = useOpen()('InsuranceTab', { subTab: 'documents' })
  const dispatch = useTypedDispatch()
  if (profile.data === undefined || !household.data) return <PendingPage queries={[profile, household]} />

  const policy = profile.data?.currentPolicy
  const covered = coveredAmong(household.data, policy)
  if (!policy || !covered.length) return <NoCover />
  const people = covered.filter((one) => !isInsuredElsewhereFirst(one))
  if (!people.length) return <OtherInsurerFirst />
  const seen = beneficiariesToShow(household.data, userId, privacy)

  const send = async (stay: Stay, patient: { userId: number; name: string }) => {
    if (!canBeRequested(stay))
      return navigation.navigate('HospitalVisitTooSoonHelp', {
        pecRequest: toUnsentRequest(stay, patient.name),
      })
    const { careDate, establishment } = stay
    // Before the request, which may arrive although its answer is lost.
    dispatch(askedStaysAddAction({ careDate, establishment }))
    await request({ ...stay, policyId: policy.id, userId: patient.userId })
    showToast({ message: t('app:hospitalPecRequest.sent') })
    leave()
  }

  return (
    <StayForm
      policy={policy}
      people={people}
      areSomeLeftOut={people.length < covered.length}
      mayMissRequests={!!privacy && covered.some((one) => !seen.includes(one))}
      onSubmit={send}
    />
  )
}
