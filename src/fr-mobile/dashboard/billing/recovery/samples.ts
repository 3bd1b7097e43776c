import { sampleRoutes } from '@test/routes/samples'
import { billingRecovery } from './feature'

export const samples = sampleRoutes(billingRecovery, {
  BillingRecovery: {
    contractId: 451,
    contractType: 'policy_option',
    unpaidInvoiceStatus: { currentStep: 'not_in_recovery', nextStep: 'formal_notice_sent' },
  },
})
