import type { UserState } from '@/api-sdk/fr/records/user'
import { useT } from '../../../typed'
import { useHasOwnContract } from '../../leaving/termination/OwnContractNotice'

/** When the family can join the next cover. Today's ends with the job, but a contract of the member's own goes on. */
export function useLaterCoverMessage({ companyDisplayName }: UserState) {
  const t = useT()
  const hasOwnContract = useHasOwnContract()
  const company = companyDisplayName ?? t('onboarding:addBeneficiary.laterCover.newEmployer')
  const message = t('onboarding:addBeneficiary.laterCover.message', { company })
  return hasOwnContract === false ? `${message} ${t('onboarding:addBeneficiary.laterCover.ends')}` : message
}
