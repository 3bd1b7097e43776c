import { FeatureFlag } from '@/api-sdk/be/featureFlags'
import type { BeDependent } from '@/api-sdk/be/records/family'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { fullNameOf } from '@/foundation/strings'
import { useDisplayIntercom } from '../../../support/useDisplayIntercom'
import { useT } from '../../../typed'
import { InfoRow } from '@/shared/common-mobile/personal-info/InfoRow'

/** Only support can change the health fund, so the row starts a message. */
export function LabelValueBoxMutuality({ dependent }: { dependent: BeDependent }) {
  const t = useT()
  const isEditable = useFeatureFlags().isEnabled(FeatureFlag.AllowEditMutuality)
  const { displayIntercomComposer } = useDisplayIntercom()
  const name = fullNameOf(dependent.user)
  const write = () =>
    displayIntercomComposer(t('app:profile.personalInfo.view.mutuality.editMessage', { name }))
  return (
    <InfoRow
      label={t('app:profile.personalInfo.view.mutuality.label')}
      value={dependent.insuranceProfile?.mutuality?.label ?? '❓'}
      editLabel={t('app:profile.personalInfo.view.mutuality.edit')}
      onPressEdit={isEditable ? write : undefined}
    />
  )
}
