import { BaseWhoCanSeeMyCaresScreen } from '@/shared/common-mobile/privacy/BaseWhoCanSeeMyCares'
import { useReimbursedParent } from '../../../policy/useReimbursedParent'
import { useT } from '../../../typed'
import { WithPrivacySettings } from './WithPrivacySettings'

export default function WhoCanSeeMyCaresScreen() {
  const t = useT()
  const parent = useReimbursedParent()
  const notice = parent && t('privacySettings:parentsAccount', { firstName: parent.firstName })
  return (
    <WithPrivacySettings>
      {(page) => <BaseWhoCanSeeMyCaresScreen {...page} notice={notice} />}
    </WithPrivacySettings>
  )
}
