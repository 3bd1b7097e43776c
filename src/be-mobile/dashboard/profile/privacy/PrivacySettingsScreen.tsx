import { FeatureFlag } from '@/api-sdk/be/featureFlags'
import { SecuritySettings } from '@/shared/common-mobile/app-lock/SecuritySettings'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useT, type BeScreen } from '../../../typed'
import { BeneficiaryPrivacySettings } from './BeneficiaryPrivacySettings'
import { MedicalTeamConsent } from './MedicalTeamConsent'

export default function PrivacySettingsScreen({ navigation }: BeScreen<'PrivacySettings'>) {
  const t = useT()
  const hasFamilySettings = useFeatureFlags().isEnabled(FeatureFlag.BeneficiaryPrivacySetting)
  return (
    <ScreenContainer title={t('app:profile.privacy.title')}>
      <SecuritySettings
        onActivate={() => navigation.navigate('ActivatePinCode')}
        onChangeCode={() => navigation.navigate('PinCodeCreate', { isEditing: true })}
      />
      <MedicalTeamConsent />
      {hasFamilySettings && <BeneficiaryPrivacySettings />}
    </ScreenContainer>
  )
}
