import { useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useInsuranceProfileQuery } from '@/api-sdk/fr/insurance/insuranceProfile'
import { showToast } from '@/design-system'
import { useIsMounted } from '@/foundation/hooks'
import { DONE } from '@/foundation/useSendGuard'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { ErrorScreen } from '../error-screen/ErrorScreen'
import { useT, type FrScreen } from '../../../typed'
import { canBeRequested, toUnsentRequest, type Stay } from './stay'
import { StayForm } from './StayForm'
import { useRequestOnce } from './useRequestOnce'

export default function HospitalPECRequestFormScreen({ navigation }: FrScreen<'HospitalPECRequestForm'>) {
  const t = useT()
  const userId = useCurrentUserId()
  const profile = useInsuranceProfileQuery(userId)
  const household = useBeneficiariesQuery(userId)
  const isMounted = useIsMounted()
  const request = useRequestOnce()

  if (profile.data === undefined || !household.data) {
    const retry = () => Promise.all([profile.refetch(), household.refetch()])
    const error = profile.error ?? household.error
    return error ? <ErrorScreen error={error} onPress={retry} /> : <LoadingScreenContainer />
  }
  const policyId = profile.data?.currentPolicy?.id
  const member = household.data.find((one) => one.userId === Number(userId))
  const people = household.data.filter((one) => one === member || !(one.isEnded || one.isCancelled))
  if (!policyId || !member)
    return (
      <ErrorScreen
        title={t('app:hospitalPecRequest.noCover.title')}
        message={t('app:hospitalPecRequest.noCover.message')}
      />
    )

  const send = async (stay: Stay, patient: { userId: number; name: string }) => {
    if (!canBeRequested(stay))
      return navigation.navigate('HospitalVisitTooSoonHelp', {
        pecRequest: toUnsentRequest(stay, patient.name),
      })
    await request({ ...stay, policyId, userId: patient.userId })
    showToast({ message: t('app:hospitalPecRequest.sent') })
    if (isMounted.current) navigation.navigate('InsuranceTab', { subTab: 'documents' })
    return DONE
  }

  return <StayForm member={member} people={people} onSubmit={send} />
}
