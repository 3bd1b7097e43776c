import type { BeContractInfo } from '@/api-sdk/be/records/contract'
import { isParticipationInCents } from '@/shared/common-mobile/family/contribution'
import { formatParticipation } from '../participation'

/** How the invitation to add somebody words the employer's share. Without an employer there is none. */
export function invitationMessage(contract: BeContractInfo) {
  const { companyName, partnerParticipation: partner, childParticipation: child } = contract
  if (!companyName || typeof partner !== 'number' || typeof child !== 'number') return undefined
  const partnerParticipation = formatParticipation(partner, contract)
  const childParticipation = formatParticipation(child, contract)
  const values = {
    companyName,
    partnerParticipation,
    childParticipation,
    participation: partnerParticipation,
  }

  if (partner !== child) return { kind: 'different', values } as const
  if (partner === 0) return { kind: 'no', values } as const
  return { kind: partner === 100 && !isParticipationInCents(contract) ? 'full' : 'same', values } as const
}
