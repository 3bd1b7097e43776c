import { useCurrentUserId } from '@/api-sdk/core'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { Text } from '@/design-system'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { isChild } from '../../../identity/family'
import { useT } from '../../../typed'
import { useContactUs } from '../../help/support-chat/useContactUs'
import { NewJobNotice } from './NewJobNotice'

/** Stands wherever the answer decides who gets the statements: few people know which of two insurers comes first. */
export function WhoPaysFirst({ person }: { person?: Beneficiary }) {
  const t = useT()
  const contactUs = useContactUs()
  const policy = useUserPolicyQuery(useCurrentUserId()).data
  // A child's parents may both insure them, and an own contract may stand beside an employer's: the usual rule fits neither.
  const isUsual = !(person && isChild(person)) && policy?.contractType !== 'individual'
  const contactLink = <InlineLink onPress={() => contactUs({ page: 'surco_declaration' })} />
  return (
    <>
      <Text color="grey800">
        {t.rich(`frShared:surcoSuspicionFlow.whoPaysFirst.${isUsual ? 'usual' : 'ask'}`, { contactLink })}
      </Text>
      <NewJobNotice />
    </>
  )
}
