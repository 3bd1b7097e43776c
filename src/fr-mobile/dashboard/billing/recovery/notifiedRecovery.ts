import { RecoveryStep } from '@/api-sdk/fr/enums/payments'
import { asFields, asText, type Fields } from '@/shared/common-mobile/notifications/values'
import { notifiedContract } from '../notifiedContract'

const asStep = (value: unknown) => Object.values(RecoveryStep).find((step) => step === value)
const asDay = (value: unknown) => /^\d{4}-\d\d-\d\d/.exec(asText(value) ?? '')?.[0]

/** What a notification says of a recovery, or null when it doesn't name the contract. */
export function notifiedRecovery(fields: Fields) {
  const contract = notifiedContract(fields)
  if (!contract) return null

  const status = asFields(fields.unpaidInvoiceStatus) ?? {}
  return {
    ...contract,
    unpaidInvoiceStatus: {
      currentStep: asStep(status.currentStep),
      currentStepDate: asDay(status.currentStepDate),
      nextStep: asStep(status.nextStep),
      nextStepDate: asDay(status.nextStepDate),
    },
  }
}
