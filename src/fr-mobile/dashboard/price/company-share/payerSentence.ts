import type { Payers } from '../../../policy/payers'

const TEXTS = 'app:employeeParticipationDescription'
const LEAVE = 'app:employeeParticipationDescription.unpaidLeaveCompanyParticipationDetails'

interface Household {
  /** It has begun. */
  hasOption: boolean
  hasRelatives: boolean
}

/** The key of what an employee's share is taken from. Nothing is, while a leave waits for its mandate. */
export function getPayerSentence(payers: Payers, { hasOption, hasRelatives }: Household) {
  if (payers.awaitsMandate) return undefined
  if (payers.holder === 'account') {
    if (hasRelatives)
      return hasOption
        ? (`${LEAVE}.hasBeneficiariesWithOption` as const)
        : (`${LEAVE}.hasBeneficiariesWithoutOption` as const)
    return hasOption ? (`${LEAVE}.withOption` as const) : (`${LEAVE}.withoutOption` as const)
  }
  if (payers.relatives === 'account')
    return `${TEXTS}.directBillingDetails.${hasRelatives ? 'withBeneficiaries' : 'withoutBeneficiaries'}` as const
  const isOptionDebited = hasOption && payers.option === 'account'
  return `${TEXTS}.body.paragraph.outro.${isOptionDebited ? 'withOption' : 'withoutOption'}` as const
}
