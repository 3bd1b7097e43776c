import { BottomSheet, Button } from '@/design-system'
import { useOpen, useT, type FrScreen } from '../../../typed'

export default function SurcoSuccessScreen({ route }: FrScreen<'SurcoSuccess'>) {
  const { beneficiaryFirstName } = route.params
  const t = useT()
  const leave = useOpen()('InsuranceTab')
  const news = t(
    `frShared:surcoSuspicionFlow.surcoSuccess.${beneficiaryFirstName ? 'forBeneficiary' : 'forMe'}.subtitle`,
    { beneficiaryFirstName },
  )
  return (
    <BottomSheet.View
      emojis={['👍']}
      title={t('frShared:surcoSuspicionFlow.surcoSuccess.title')}
      message={`${news}\n\n${t('frShared:surcoSuspicionFlow.surcoSuccess.content')}`}
      onClose={leave}
    >
      <Button size="lg" sx={{ marginTop: '$px32' }} onPress={leave}>
        {t('frShared:surcoSuspicionFlow.understoodButton')}
      </Button>
    </BottomSheet.View>
  )
}
