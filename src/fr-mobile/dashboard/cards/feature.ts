import type { Id } from '@/api-sdk/core'
import type { Feature, LoadScreen } from '@/shared/common-mobile/app/feature'
import { memberLink } from '../../links/memberLink'

interface Routes {
  KivoCard: { addToWallet?: boolean } | undefined
  KivoCardStatus: { isInRenewalPeriod?: boolean } | undefined
  RequestNewKivoCard: undefined
  KivoCards: undefined
  KivoPaymentCardRecoveryDetails: { recoverySessionId?: Id }
  KivoPaymentCardOnboarding: undefined
  KivoPaymentCardOnboardingIntro: undefined
  KivoPaymentCardOnboardingTermsOfService: undefined
  KivoPaymentCardOnboardingSignature: undefined
  KivoPaymentCardOnboardingPhoneNumberVerification: undefined
  KivoPaymentCardOnboardingPhoneNumberValidation: { phoneNumber: string; otpRequestId: string }
  KivoPaymentCardOnboardingSignatureCallback: undefined
  KivoPaymentCardOnboardingOutro: undefined
  KivoPaymentCardOnboardingTermsAndConditions: undefined
}

const step = (load: LoadScreen) => ({ load, in: 'KivoPaymentCardOnboarding' })

export const cards: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    KivoCard: () => import('./insurance/KivoCardScreen'),
    KivoCardStatus: () => import('./insurance/paper/KivoCardStatusScreen'),
    RequestNewKivoCard: () => import('./insurance/paper/RequestNewKivoCardScreen'),
    KivoCards: () => import('./payment/KivoCardsScreen'),
    KivoPaymentCardRecoveryDetails: () => import('./payment/RecoveryDetailsScreen'),
    KivoPaymentCardOnboarding: () => import('../../signing/SepaNavigator'),
    KivoPaymentCardOnboardingIntro: step(() => import('./payment/onboarding/IntroScreen')),
    KivoPaymentCardOnboardingTermsOfService: step(() => import('./payment/onboarding/TermsOfServiceScreen')),
    KivoPaymentCardOnboardingSignature: step(() => import('./payment/onboarding/SignatureScreen')),
    KivoPaymentCardOnboardingPhoneNumberVerification: step(
      () => import('./payment/onboarding/PhoneNumberScreen'),
    ),
    KivoPaymentCardOnboardingPhoneNumberValidation: step(() => import('./payment/onboarding/CodeScreen')),
    KivoPaymentCardOnboardingSignatureCallback: step(() => import('./payment/onboarding/ActivationScreen')),
    KivoPaymentCardOnboardingOutro: step(() => import('./payment/onboarding/OutroScreen')),
    KivoPaymentCardOnboardingTermsAndConditions: step(
      () => import('./payment/onboarding/TermsDocumentScreen'),
    ),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
  links: [
    memberLink('tpCardLink', '/tp-card', { name: 'KivoCard', params: { addToWallet: false } }),
    memberLink('KivoPayRecoveryLink', '/kivo-pay/recovery', ({ query }) => ({
      name: 'KivoPaymentCardRecoveryDetails',
      params: { recoverySessionId: query.get('recoverySessionId') || undefined },
    })),
    memberLink('KivoPayTransactionsLink', '/kivo-pay/transactions', { name: 'KivoCards' }),
  ],
}
