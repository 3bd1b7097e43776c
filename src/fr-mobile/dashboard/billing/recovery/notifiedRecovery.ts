import { ContractType } from '@/api-sdk/fr/enums/contracts'
import { RecoveryStep } from '@/api-sdk/fr/enums/payments'
import { asFields, asId, asText, type Fields } from '@/shared/common-mobile/notifications/values'

const asStep = (value: unknown) => Object.values(RecoveryStep).find((step) => step === value)
const asDay = (value: unknown) => /^\d{4}-\d\d-\d\d/.exec(asText(value) ?? '')?.[0]

/** What a notification says of a recovery, or null when it doesn't name the contract. */
export function notifiedRecovery({ contractId, contractType, unpaidInvoiceStatus }: Fields) {
  const id = asId(contractId)
  const type = Object.values(ContractType).find((known) => known === contractType)
  if (!id || !type) return null

  const status = asFields(unpaidInvoiceStatus) ?? {}
  return {
    contractId: id,
    contractType: type,
    unpaidInvoiceStatus: {
      currentStep: asStep(status.currentStep),
      currentStepDate: asDay(status.currentStepDate),
      nextStep: asStep(status.nextStep),
      nextStepDate: asDay(status.nextStepDate),
    },
  }
}
