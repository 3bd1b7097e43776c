import { sampleRoutes } from '@test/routes/samples'
import { cards } from './feature'

export const samples = sampleRoutes(cards, {
  KivoPaymentCardRecoveryDetails: {},
  KivoPaymentCardOnboardingPhoneNumberValidation: { phoneNumber: '+33612345678', otpRequestId: 'request' },
})
