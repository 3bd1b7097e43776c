import { BaseWhoseCaresCanISeeScreen } from '@/shared/common-mobile/privacy/BaseWhoseCaresCanISee'
import { WithPrivacySettings } from './WithPrivacySettings'

export default function WhoseCaresCanISeeScreen() {
  return (
    <WithPrivacySettings>
      {(page, id) => <BaseWhoseCaresCanISeeScreen {...page} currentInsuranceProfileId={id} />}
    </WithPrivacySettings>
  )
}
