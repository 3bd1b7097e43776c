import { useDisplayIntercomComposer } from '@/shared/common-mobile/support-chat/messenger'
import { useT } from '../../typed'
import { AccountState } from './AccountState'
import { Desktop } from './Desktop'

export default function InvalidAccount() {
  const t = useT()
  const openComposer = useDisplayIntercomComposer()
  return (
    <AccountState
      picture={<Desktop />}
      title={t('app:invalidAccount.noAccess')}
      message={t('app:invalidAccount.message')}
      question={t('app:invalidAccount.help.title')}
      contactLabel={t('app:invalidAccount.help.cta')}
      onContactPressed={() => openComposer()}
    />
  )
}
