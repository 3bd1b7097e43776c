import {
  useGetHealthyBenefitsPaymentCardOnboardingStatus,
  useUpdateHealthyBenefitsPaymentCardOnboardingStatusMutation,
  type PaymentCardOnboardingStatus,
} from '@/api-sdk/es/paymentCard'
import { readToday } from '@/foundation/dates'

type Step = keyof PaymentCardOnboardingStatus

/** What a card's holder hasn't seen yet. While that is unknown, nothing counts as unseen. */
export function useCardOnboarding() {
  const { data: status } = useGetHealthyBenefitsPaymentCardOnboardingStatus()
  const { mutate } = useUpdateHealthyBenefitsPaymentCardOnboardingStatusMutation()
  const isUnseen = (step: Step) => Boolean(status && !status[step])
  return {
    isUnseen,
    /** Only the first time is recorded. A failure stays silent: the next time sends it again. */
    markSeen(step: Step) {
      if (isUnseen(step)) mutate({ [step]: readToday() })
    },
  }
}
