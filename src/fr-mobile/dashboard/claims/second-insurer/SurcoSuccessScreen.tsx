import { BottomSheet, Box, Button } from '@/design-system'
import { useOpen, useT, type FrScreen } from '../../../typed'
import { AnswerMistake } from './AnswerMistake'

export default function SurcoSuccessScreen({ route }: FrScreen<'SurcoSuccess'>) {
  const { beneficiaryFirstName, isOverlap } = route.params
  const t = useT()
  const leave = useOpen()('InsuranceTab')
  const news = t(
    `frShared:surcoSuspicionFlow.surcoSuccess.${beneficiaryFirstName ? 'forBeneficiary' : 'forMe'}.subtitle`,
    { beneficiaryFirstName },
  )
  const next = isOverlap
    ? t('frShared:teletransmission.overlapping.paragraph.overlapingNotEligibleAmeli')
    : t('frShared:surcoSuspicionFlow.surcoSuccess.content')
  return (
    <BottomSheet.View
      emojis={['👍']}
      title={t('frShared:surcoSuspicionFlow.surcoSuccess.title')}
      message={`${news}\n\n${next}`}
      onClose={leave}
    >
      <Box sx={{ marginTop: '$px16' }}>
        <AnswerMistake beneficiaryFirstName={beneficiaryFirstName} />
      </Box>
      <Button size="lg" sx={{ marginTop: '$px32' }} onPress={leave}>
        {t('frShared:surcoSuspicionFlow.understoodButton')}
      </Button>
    </BottomSheet.View>
  )
}
