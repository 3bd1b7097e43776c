import { Text } from '@/design-system'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { useT } from '../../../typed'
import { useContactUs } from '../../help/support-chat/useContactUs'
import { NewJobNotice } from './NewJobNotice'

/** Stands wherever the answer decides who gets the statements: few people know which of two insurers comes first. */
export function WhoPaysFirst() {
  const t = useT()
  const contactUs = useContactUs()
  const contactLink = <InlineLink onPress={() => contactUs({ page: 'surco_declaration' })} />
  return (
    <>
      <Text color="grey800">{t.rich('frShared:surcoSuspicionFlow.whoPaysFirst', { contactLink })}</Text>
      <NewJobNotice />
    </>
  )
}
