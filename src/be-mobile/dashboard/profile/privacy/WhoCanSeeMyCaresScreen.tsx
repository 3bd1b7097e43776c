import { BaseWhoCanSeeMyCaresScreen } from '@/shared/common-mobile/privacy/BaseWhoCanSeeMyCares'
import { usePrivacyPage } from './usePrivacyPage'

export default function WhoCanSeeMyCaresScreen() {
  const { props, placeholder } = usePrivacyPage()
  return props ? <BaseWhoCanSeeMyCaresScreen {...props} /> : placeholder
}
