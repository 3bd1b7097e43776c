import { FeatureFlag } from '@/api-sdk/be/featureFlags'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { useDisplayIntercom } from '../../../support/useDisplayIntercom'
import { useT } from '../../../typed'
import { InfoRow } from '@/shared/common-mobile/personal-info/InfoRow'

/** Only support can change the health fund, so the row starts a message. */
export function LabelValueBoxMutuality({ mutuality }: { mutuality?: { label: string } | null }) {
  const t = useT()
  const isEditable = useFeatureFlags().isEnabled(FeatureFlag.AllowEditMutuality)
  const { displayIntercomComposer } = useDisplayIntercom()
  const write = () => displayIntercomComposer(t('app:profile.personalInfo.view.mutuality.editMessage'))
  return (
    <InfoRow
      label={t('app:profile.personalInfo.view.mutuality.label')}
      value={mutuality?.label ?? '❓'}
      editLabel={t('app:profile.personalInfo.view.mutuality.edit')}
      onPressEdit={isEditable ? write : undefined}
    />
  )
}
