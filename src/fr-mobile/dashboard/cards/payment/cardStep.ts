import { useKivoPayOnboardingStatusQuery } from '@/api-sdk/fr/payment-card/onboarding'
import { useHasSigned } from '../../../signing/signed'

/** What the card's mandate is signed for. The server's status doesn't tell of the signature. */
export const CARD_PURPOSE = 'paymentCard'

const STEPS = {
  active: { text: 'summary', route: 'KivoCards' },
  pending: { text: 'pending', route: 'KivoPaymentCardOnboardingSignatureCallback' },
  signed: { text: 'get', route: 'KivoPaymentCardOnboardingPhoneNumberVerification' },
  none: { text: 'get', route: 'KivoPaymentCardOnboarding' },
} as const

/** Where the member goes on with their payment card. Nothing before the first answer. */
export function useCardStep() {
  const status = useKivoPayOnboardingStatusQuery().data
  const known = (['active', 'pending'] as const).find((step) => step === status?.kivoPayProfileStatus)
  const hasSigned = useHasSigned(CARD_PURPOSE, Boolean(known))
  return status && STEPS[known ?? (hasSigned ? 'signed' : 'none')]
}
