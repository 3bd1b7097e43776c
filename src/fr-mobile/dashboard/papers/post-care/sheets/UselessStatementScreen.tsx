import { Text } from '@/design-system'
import { useT, type FrScreen } from '../../../../typed'
import { usePostCareActionsV2Context } from '../context'
import { useAnswers } from '../useAnswers'
import { StepSheet } from './StepSheet'

export default function UselessStatementScreen({ navigation }: FrScreen<'UselessDecompteWarning'>) {
  const t = useT()
  const { leave } = usePostCareActionsV2Context()
  const { person, isForMember } = useAnswers()
  const whom = isForMember ? 'forCurrentUser' : 'forOtherBeneficiary'
  return (
    <StepSheet
      emoji="🤔"
      title={t('frShared:postCareActionsScreenV2.uselessDecompteWarning.title')}
      message={t(`frShared:postCareActionsScreenV2.uselessDecompteWarning.paragraph1.${whom}`, {
        beneficiaryName: person?.firstName,
      })}
      first={{
        label: t('frShared:postCareActionsScreenV2.uselessDecompteWarning.buttons.close'),
        onPress: leave,
      }}
      second={{
        label: t('frShared:postCareActionsScreenV2.uselessDecompteWarning.buttons.continue'),
        onPress: () => navigation.popTo('SummaryUploadDoc'),
      }}
    >
      <Text weight="medium" sx={{ marginTop: '$px8' }}>
        {t(`frShared:postCareActionsScreenV2.uselessDecompteWarning.paragraph2.${whom}`)}
      </Text>
    </StepSheet>
  )
}
