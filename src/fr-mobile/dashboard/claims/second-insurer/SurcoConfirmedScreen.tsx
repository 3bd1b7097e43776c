import { Button, Screen } from '@/design-system'
import { usePreventNavigatingBack } from '@/shared/common-mobile/navigation/usePreventNavigatingBack'
import { useOpen, useT, type FrScreen } from '../../../typed'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { AnswerMistake } from './AnswerMistake'
import { Consequence } from './Consequence'

const CONSEQUENCES = [
  ['teletransmission', 'EmojiconVitale'],
  ['insuranceStatements', 'EmojiconDocScan'],
  ['kivoCard', 'EmojiconKivoCard'],
] as const

export default function SurcoConfirmedScreen({ route }: FrScreen<'SurcoConfirmed'>) {
  const { beneficiaryFirstName, isOver, startDate } = route.params
  const t = useT()
  const leave = useOpen()('InsuranceTab')
  usePreventNavigatingBack({ customAndroidHandler: leave })

  return (
    <StepPage
      emoji="💕"
      title={t(
        `frShared:surcoSuspicionFlow.surcoConfirmed.${beneficiaryFirstName ? 'forBeneficiary' : 'forMe'}.title`,
        { beneficiaryFirstName },
      )}
      subtitle={
        startDate
          ? t('frShared:surcoSuspicionFlow.surcoConfirmed.toCome', { startDate })
          : t('frShared:surcoSuspicionFlow.surcoConfirmed.subtitle')
      }
      leftItem={null}
      rightItem={<Screen.BackButton visual="Close" onPress={leave} />}
      footer={
        <Button size="lg" onPress={leave}>
          {t('frShared:surcoSuspicionFlow.understoodButton')}
        </Button>
      }
    >
      {CONSEQUENCES.filter(([topic]) => !isOver || topic === 'insuranceStatements').map(
        ([topic, emojicon]) => (
          <Consequence
            key={topic}
            emojicon={emojicon}
            title={t(`frShared:surcoSuspicionFlow.surcoConfirmed.${topic}.title`)}
            text={t(`frShared:surcoSuspicionFlow.surcoConfirmed.${topic}.content`)}
          />
        ),
      )}
      <AnswerMistake beneficiaryFirstName={beneficiaryFirstName} />
    </StepPage>
  )
}
