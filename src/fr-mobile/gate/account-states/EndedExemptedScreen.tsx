import { Emoji } from '@/design-system'
import { useContactUs } from '../../dashboard/help/support-chat/useContactUs'
import { useT } from '../../typed'
import { AccountState } from './AccountState'
import { useMemberAndCompany } from './useMemberAndCompany'

export default function EndedExempted() {
  const t = useT()
  const contactUs = useContactUs()
  const { firstName, company } = useMemberAndCompany()
  return (
    <AccountState
      picture={<Emoji visual="👋" size="size40" />}
      title={t('app:endedExemptedScreen.title', { firstName })}
      message={t.rich('app:endedExemptedScreen.message', {}, { company })}
      question={t('app:endedExemptedScreen.join.title')}
      contactLabel={t('app:endedExemptedScreen.join.cta')}
      onContactPressed={() => contactUs({ page: 'ended_exempted' })}
    />
  )
}
