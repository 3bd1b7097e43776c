import { ContractType } from '@/api-sdk/fr/enums/contracts'
import { RecoveryStep } from '@/api-sdk/fr/enums/payments'
import { parseDate, readToday } from '@/foundation/dates'
import type { FrT } from '../../../typed'

/** Where the recovery of unpaid invoices stands, as the server sends it with a notification. Dates are days. */
export interface RecoveryStatus {
  currentStep?: RecoveryStep | null
  currentStepDate?: string | null
  nextStep?: RecoveryStep | null
  nextStepDate?: string | null
}

/** A plain lookup. One that answers "" is enough to learn whether there is anything to tell. */
type Lookup = (...args: Parameters<FrT>) => string

const { Health, PolicyOption, PolicyDirectBilling } = ContractType

function stageOf({ currentStep, nextStep }: RecoveryStatus) {
  if (nextStep === RecoveryStep.NotInRecovery) return null
  switch (currentStep) {
    case RecoveryStep.NotInRecovery:
      return nextStep === RecoveryStep.FormalNoticeSent ? 'failedPayment' : null
    case RecoveryStep.FormalNoticeSent:
      return 'formalNoticeSent'
    case RecoveryStep.BenefitsSuspended:
      return 'benefitsSuspended'
    case RecoveryStep.ContractTerminated:
      return 'contractTerminated'
    default:
      return null
  }
}

const VISUALS = {
  failedPayment: '💸',
  formalNoticeSent: '🔖',
  benefitsSuspended: '🚨',
  contractTerminated: '⛔️',
}

/** "le 12 mars 2026", or a word that fits its place when the day isn't known. */
export const formatCurrentStepDate = (date: string | null | undefined, t: Lookup) =>
  date ? t('frShared:billingRecoveryAlert.onDay', { date }) : t('frShared:billingRecoveryAlert.recently')

/** Today's step and one that is late are still to come. */
export const formatNextStepDate = (date: string | null | undefined, t: Lookup) =>
  date && parseDate(date) > parseDate(readToday())
    ? t('frShared:billingRecoveryAlert.onDay', { date })
    : t('frShared:billingRecoveryAlert.verySoon')

/**
 * What a member reads about the recovery, in an alert and on the page that it opens; null when there is nothing
 * to tell. Without a kind of contract, the texts are those of the health contract.
 */
export function getBillingRecoveryContent(
  t: Lookup,
  contractType: ContractType | null | undefined,
  status: RecoveryStatus = {},
) {
  const kind = contractType ?? Health
  const stage = stageOf(status)
  if (!stage || (kind !== Health && kind !== PolicyOption && kind !== PolicyDirectBilling)) return null

  const dates = {
    currentDate: formatCurrentStepDate(status.currentStepDate, t),
    nextDate: formatNextStepDate(status.nextStepDate, t),
  }
  const shortContent =
    stage === 'formalNoticeSent'
      ? t('frShared:billingRecoveryAlert.formalNoticeSent.shortContent')
      : t(`frShared:billingRecoveryAlert.${stage}.shortContent.${kind}`, dates)
  return {
    visual: VISUALS[stage],
    alert: {
      title: t(`frShared:billingRecoveryAlert.${stage}.title.${kind}`),
      shortContent,
      content:
        stage === 'contractTerminated'
          ? shortContent
          : t(`frShared:billingRecoveryAlert.${stage}.content.${kind}`, dates),
    },
    modal: {
      whatHappened: t(`frShared:billingRecoveryAlert.${stage}.whatHappened.${kind}`, dates),
      whatNext: t(`frShared:billingRecoveryAlert.${stage}.whatNext.${kind}`, dates),
    },
  }
}
