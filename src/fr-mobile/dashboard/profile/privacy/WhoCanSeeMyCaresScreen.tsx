import { BaseWhoCanSeeMyCaresScreen } from '@/shared/common-mobile/privacy/BaseWhoCanSeeMyCares'
import { WithPrivacySettings } from './WithPrivacySettings'

export default function WhoCanSeeMyCaresScreen() {
  return <WithPrivacySettings>{(page) => <BaseWhoCanSeeMyCaresScreen {...page} />}</WithPrivacySettings>
}
