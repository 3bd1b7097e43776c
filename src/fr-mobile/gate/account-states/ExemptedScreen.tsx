import { Emoji } from '@/design-system'
import { useContactUs } from '../../dashboard/help/support-chat/useContactUs'
import { useT } from '../../typed'
import { AccountState } from './AccountState'
import { INTERCOM_MESSAGE_TO_REONBOARD } from './reonboarding'
import { useMemberAndCompany } from './useMemberAndCompany'

export default function Exempted() {
  const t = useT()
  const contactUs = useContactUs()
  const { firstName, company } = useMemberAndCompany()
  return (
    <AccountState
      picture={<Emoji visual="👌" size="size40" />}
      title={t('app:exemptedScreen.title', { firstName })}
      message={t.rich('app:exemptedScreen.message', {}, { company })}
      question={t('app:exemptedScreen.join.title')}
      contactLabel={t('app:exemptedScreen.join.cta')}
      onContactPressed={() => contactUs({ page: 'exempted', initialMessage: INTERCOM_MESSAGE_TO_REONBOARD })}
    />
  )
}
