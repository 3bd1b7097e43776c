import { useQueryClient } from '@tanstack/react-query'
import { findClaimsInDoubt } from '@/api-sdk/fr/insurance/careEvents'
import { useSurcoClearSuspicionMutation } from '@/api-sdk/fr/insurance/surco'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { Button } from '@/design-system'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { mayBeInsuredElsewhereFirst } from '../../../policy/otherInsurer'
import { useFrNavigation, useT, type FrRoutes } from '../../../typed'

interface Props {
  person: Beneficiary
  /** Absent for the member. */
  beneficiaryFirstName?: string | null
  origin?: FrRoutes['SurcoSuspicionFlowConfirmation']['origin']
  /** The label of the answer that another insurer pays first. */
  yes: string
  onYes(): void
}

/** Who pays first: another insurer, or Kivo. Only then may anybody be told to bring the statements here. */
export function FirstInsurerAnswers({ person, beneficiaryFirstName, origin, yes, onYes }: Props) {
  const t = useT()
  const cache = useQueryClient()
  const navigation = useFrNavigation()
  const { mutateAsync: clear } = useSurcoClearSuspicionMutation()
  const { guard, isSending, failure } = useSendGuard()
  const { insuranceProfileId, startDate } = person

  // Two insurers that get the statements are no suspicion yet, and without one there is nothing to clear.
  const isOverlap = origin === 'overlap' || origin === 'overlapToSolve'
  const isSuspected = () =>
    mayBeInsuredElsewhereFirst(person) || findClaimsInDoubt(insuranceProfileId, cache).length > 0

  const deny = () =>
    guard(async () => {
      if (!isOverlap || isSuspected())
        await clear({ insuranceProfileId, kivoAlwaysPrimary: true, startDate, endDate: null })
      if (origin === 'overlapToSolve') navigation.replace('SolveOverlappingOnAmeli', { isKivoFirst: true })
      else navigation.navigate('SurcoSuccess', { beneficiaryFirstName, isOverlap: origin === 'overlap' })
      return DONE
    })

  return (
    <>
      <SendFailure failure={failure}>{t('frShared:surcoSuspicionFlow.notSaved')}</SendFailure>
      <Button size="lg" disabled={isSending} onPress={onYes}>
        {yes}
      </Button>
      <Button size="lg" variant="secondary" progress={isSending} onPress={deny}>
        {t('frShared:surcoSuspicionFlow.surcoConfirmation.no')}
      </Button>
    </>
  )
}
