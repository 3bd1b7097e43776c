import { useState } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useInsuranceProfileQuery } from '@/api-sdk/fr/insurance/insuranceProfile'
import { useCreatePecRequestIntercomTicketMutation } from '@/api-sdk/fr/insurance/pecRequests'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { Alert, Button, SelectInput, showToast, VStack } from '@/design-system'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { ErrorScreen } from '../error-screen/ErrorScreen'
import { useSendOnce } from '@/foundation/useSendOnce'
import { useT, type FrScreen } from '../../../typed'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { canBeRequested, toStay, toUnsentRequest, type TypedStay } from './stay'
import { StayFields } from './StayFields'

const nameOf = ({ firstName, lastName }: Beneficiary) => [firstName, lastName].filter(Boolean).join(' ')

export default function HospitalPECRequestFormScreen({ navigation }: FrScreen<'HospitalPECRequestForm'>) {
  const t = useT()
  const userId = useCurrentUserId()
  const profile = useInsuranceProfileQuery(userId)
  const household = useBeneficiariesQuery(userId)
  const [patientId, setPatientId] = useState(Number(userId))
  const [typed, setTyped] = useState<TypedStay>({ establishment: '', fax: '' })
  const [wasTried, setWasTried] = useState(false)
  const request = useCreatePecRequestIntercomTicketMutation({
    onSuccess: () => showToast({ message: t('app:hospitalPecRequest.sent') }),
  })
  const sendRequest = useSendOnce(request.mutate)

  if (profile.data === undefined || !household.data) {
    const retry = () => Promise.all([profile.refetch(), household.refetch()])
    return profile.isError || household.isError ? <ErrorScreen onPress={retry} /> : <LoadingScreenContainer />
  }
  const policyId = profile.data?.currentPolicy?.id
  const people = household.data.filter((one) => one.userId === patientId || !(one.isEnded || one.isCancelled))
  const patient = people.find((one) => one.userId === patientId)
  if (!policyId || !patient)
    return (
      <ErrorScreen
        title={t('app:hospitalPecRequest.noCover.title')}
        message={t('app:hospitalPecRequest.noCover.message')}
      />
    )

  const send = () => {
    const stay = toStay(typed)
    if (!stay) return setWasTried(true)
    if (!canBeRequested(stay))
      return navigation.navigate('HospitalVisitTooSoonHelp', {
        pecRequest: toUnsentRequest(stay, nameOf(patient)),
      })
    sendRequest({ ...stay, policyId, userId: patientId }, () =>
      navigation.navigate('InsuranceTab', { subTab: 'documents' }),
    )
  }

  // The wrong field may be out of sight.
  const problem = wasTried && !toStay(typed) ? 'incomplete' : request.isError && 'failed'
  return (
    <StepPage
      title={t('app:hospitalPecRequest.title')}
      footer={
        <>
          {problem && <Alert variant="negative">{t(`app:hospitalPecRequest.${problem}`)}</Alert>}
          <Button size="lg" progress={request.isPending} onPress={send}>
            {t('app:hospitalPecRequest.send')}
          </Button>
        </>
      }
    >
      <VStack gap="$px16">
        {people.length > 1 && (
          <SelectInput
            label={t('app:hospitalPecRequest.patient')}
            items={people.map((one) => ({ value: one.userId, label: nameOf(one) }))}
            value={patientId}
            onChange={setPatientId}
          />
        )}
        <StayFields stay={typed} onChange={setTyped} showsProblems={wasTried} />
      </VStack>
    </StepPage>
  )
}
