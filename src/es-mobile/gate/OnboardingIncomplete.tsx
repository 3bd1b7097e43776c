import { useReimbursementRequestsQuery } from '@/api-sdk/es/claims'
import { useContractInfoQuery } from '@/api-sdk/es/contract'
import { useUserDependentsQuery } from '@/api-sdk/es/family'
import { useGetUserPaymentCard } from '@/api-sdk/es/paymentCard'
import { useCapabilitiesQuery, useResendInviteEmailMutation } from '@/api-sdk/es/profile'
import { showToast } from '@/design-system'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { mayHoldSome } from '../member/keptTabs'
import { useIsUnsent } from '../member/Unsent'
import { useCoverToCome } from '../member/useCoverToCome'
import { useHasAppointments } from '../member/useHasAppointments'
import { EsErrorScreen } from '../screens/EsErrorScreen'
import { useT } from '../typed'
import { LeftFromCover } from './LeftFromCover'
import { isFirstLoad } from './useMemberLoad'

/**
 * Whether there can be more to do than to sign up. Whoever changes jobs is invited by the next employer while the last one's
 * cover runs, or leaves something open.
 */
function useHasMoreToDo() {
  const isLoading = isFirstLoad(useContractInfoQuery())
  const isToCome = useCoverToCome() !== undefined
  const left = [
    useHasAppointments(),
    useIsUnsent('claim'),
    mayHoldSome(useReimbursementRequestsQuery()),
    Boolean(useGetUserPaymentCard().data?.id),
    // The contract may be the next employer's already, but a newcomer has no insurance card yet.
    useUserDependentsQuery().data?.some(({ zirMagneticCardNumber }) => zirMagneticCardNumber),
  ]
  return left.includes(true) || !(isLoading || isToCome)
}

export function OnboardingIncomplete({ userId }: { userId: number }) {
  const t = useT()
  const { mutateAsync: resend } = useResendInviteEmailMutation()
  const { refetch } = useCapabilitiesQuery()
  const hasMoreToDo = useHasMoreToDo()

  async function sendAgain() {
    try {
      await resend(userId)
      showToast({ variant: 'positive', message: t('app:errorOnboardingIncompleteSent') })
    } catch (error) {
      // Whoever has finished elsewhere, such as on a computer, needs none: the gate leads on.
      const { data } = await refetch({ cancelRefetch: false })
      if (!data?.hasOnboarded) tellFailure(error, t('app:errorOnboardingIncompleteNotSent'))
    }
  }

  return (
    <EsErrorScreen
      leftItem={null}
      title={t('app:errorOnboardingIncompleteTitle')}
      message={t('app:errorOnboardingIncompleteText')}
      buttonLabel={t('app:errorOnboardingIncompleteCta')}
      logoutButtonLabel={t('app:backToLogin')}
      onPress={sendAgain}
    >
      {hasMoreToDo && <LeftFromCover />}
    </EsErrorScreen>
  )
}
