import { useKivoPayOnboardingStatusQuery } from '@/api-sdk/fr/payment-card/onboarding'
import { useCurrentUserQuery } from '@/api-sdk/fr/profile/user'
import { ADULT_AGE, isUnderAgeOf } from '../../../identity/family'
import { useIsCoveredNowOrLater } from '../../../policy/useMyCoverPeriod'
import { useIsCoverPaused } from '../../../policy/usePortability'
import { useHasSigned } from '../../../signing/signed'

/** What the card's mandate is signed for. The server's status doesn't tell of the signature, only of the card. */
export const CARD_PURPOSE = 'paymentCard'
/** So long a member may leave the steps between the signature and the card. */
export const DAYS_TO_FINISH = 30

const STEPS = {
  active: { text: 'summary', route: 'KivoCards' },
  pending: { text: 'pending', route: 'KivoPaymentCardOnboardingSignatureCallback' },
  signed: { text: 'get', route: 'KivoPaymentCardOnboardingPhoneNumberVerification' },
  none: { text: 'get', route: 'KivoPaymentCardOnboarding' },
} as const

/**
 * Where the member goes on with their payment card. Null for whoever has none and isn't covered any more, waits for proofs
 * before anything is reimbursed, or is too young to sign its mandate.
 */
export function useCardStep() {
  const isPaused = useIsCoverPaused()
  const isCovered = useIsCoveredNowOrLater() && !isPaused
  const me = useCurrentUserQuery().data
  const isMinor = !!me && isUnderAgeOf(me, ADULT_AGE)
  const status = useKivoPayOnboardingStatusQuery().data
  const known = (['active', 'pending'] as const).find((step) => step === status?.kivoPayProfileStatus)
  const hasSigned = useHasSigned(CARD_PURPOSE, Boolean(known))
  if (!status) return undefined
  return !known && (!isCovered || isMinor) ? null : STEPS[known ?? (hasSigned ? 'signed' : 'none')]
}
