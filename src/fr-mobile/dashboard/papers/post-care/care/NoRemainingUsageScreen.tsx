import { Button } from '@/design-system'
import { useT, type FrScreen } from '../../../../typed'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { usePostCareActionsV2Context } from '../context'
import { useAnswers } from '../useAnswers'

export default function NoRemainingUsageScreen({ navigation }: FrScreen<'NoRemainingUsage'>) {
  const t = useT()
  const { leave } = usePostCareActionsV2Context()
  const { hub, person, isForMember } = useAnswers()
  const isForGlasses = hub?.emoji === '👓'
  const whom = isForMember ? 'forCurrentUser' : 'forOtherBeneficiary'
  return (
    <StepPage
      emoji={hub?.emoji}
      title={t('frShared:postCareActionsScreenV2.noRemainingUsage.title', { care: hub?.title })}
      subtitle={[
        t(`frShared:postCareActionsScreenV2.noRemainingUsage.${whom}`, { firstName: person?.firstName }),
        t(`frShared:postCareActionsScreenV2.noRemainingUsage.unless.${isForGlasses ? 'glasses' : 'usual'}`),
      ].join(' ')}
      footer={
        <>
          <Button size="lg" onPress={leave}>
            {t('frShared:postCareActionsScreenV2.noRemainingUsage.buttons.understood')}
          </Button>
          <Button size="lg" variant="secondary" onPress={() => navigation.popTo('SummaryUploadDoc')}>
            {t('frShared:postCareActionsScreenV2.noRemainingUsage.buttons.sendAnyway')}
          </Button>
        </>
      }
    />
  )
}
