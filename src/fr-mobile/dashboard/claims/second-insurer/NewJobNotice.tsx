import { useCurrentUserId } from '@/api-sdk/core'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { Text } from '@/design-system'
import { useToday } from '@/foundation/today'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { policyIsAni } from '../../../policy/policyRules'
import { useT } from '../../../typed'
import { useContactUs } from '../../help/support-chat/useContactUs'

/**
 * Stands where another insurer turns up. In portability it may be a new employer's: that one doesn't come beside Kivo, but
 * in its place, and nobody may be led to take the statements from it. Nothing for anybody else.
 */
export function NewJobNotice() {
  const t = useT()
  const contactUs = useContactUs()
  const isAfterJob = policyIsAni(useUserPolicyQuery(useCurrentUserId()).data, useToday())
  if (!isAfterJob) return null
  const contactLink = <InlineLink onPress={() => contactUs({ page: 'new_job_in_portability' })} />
  return <Text color="grey800">{t.rich('frShared:surcoSuspicionFlow.newJob', { contactLink })}</Text>
}
