import { sampleRoutes } from '@test/routes/samples'
import { overpayment } from './feature'

export const samples = sampleRoutes(overpayment, {
  OverpaymentExplanation: {
    overpaymentEvent: { eventDate: '2026-03-07', overpaymentAmount: 2400 },
    isPrivacyReason: false,
  },
  OverpaymentAmountChoice: { userId: 102 },
})
