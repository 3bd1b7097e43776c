import { useCurrentUserId } from '@/api-sdk/core'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { Text } from '@/design-system'
import { useToday } from '@/foundation/today'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { isChild } from '../../../identity/family'
import { policyIsAni } from '../../../policy/policyRules'
import { useT } from '../../../typed'
import { useContactUs } from '../../help/support-chat/useContactUs'

/**
 * Stands wherever the answer decides who gets the statements: few people know which of two insurers comes first. In
 * portability the other may be a new employer's: that one doesn't come beside Kivo, but in its place, and nobody may be led
 * to take the statements from it.
 */
export function WhoPaysFirst({ person }: { person?: Beneficiary }) {
  const t = useT()
  const contactUs = useContactUs()
  const policy = useUserPolicyQuery(useCurrentUserId()).data
  const isAfterJob = policyIsAni(policy, useToday())
  // A child's parents may both insure them, and an own contract may stand beside an employer's: the usual rule fits neither.
  const isUsual = !(person && isChild(person)) && policy?.contractType !== 'individual'

  const say = (
    rule: 'whoPaysFirst.usual' | 'whoPaysFirst.ask' | 'whoPaysFirst.afterJob' | 'newJob',
    page: string,
  ) => (
    <Text color="grey800">
      {t.rich(`frShared:surcoSuspicionFlow.${rule}`, {
        contactLink: <InlineLink onPress={() => contactUs({ page })} />,
      })}
    </Text>
  )
  // The job was the holder's, and so would the new one be.
  if (isAfterJob && person?.type === 'primary') return say('whoPaysFirst.afterJob', 'new_job_in_portability')
  return (
    <>
      {say(isUsual ? 'whoPaysFirst.usual' : 'whoPaysFirst.ask', 'surco_declaration')}
      {isAfterJob && say('newJob', 'new_job_in_portability')}
    </>
  )
}
