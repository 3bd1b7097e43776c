import { MistakeLink } from '@/shared/common-mobile/screens/MistakeLink'
import { useT } from '../../../typed'
import { useContactUs } from '../../help/support-chat/useContactUs'

/** No page of the app asks who pays first again. */
export function AnswerMistake({ beneficiaryFirstName }: { beneficiaryFirstName?: string | null }) {
  const t = useT()
  const contactUs = useContactUs()
  const initialMessage = t(
    `frShared:surcoSuspicionFlow.mistake.${beneficiaryFirstName ? 'forBeneficiary' : 'forMe'}`,
    { beneficiaryFirstName },
  )
  return <MistakeLink onWrite={() => contactUs({ page: 'surco_declaration', initialMessage })} />
}
