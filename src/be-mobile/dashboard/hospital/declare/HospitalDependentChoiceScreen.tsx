import type { BeDependent } from '@/api-sdk/be/records/family'
import { Loader, SelectOptionItem } from '@/design-system'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useMayBeCovered } from '../../../member/useMayBeCovered'
import { useT } from '../../../typed'
import { useCoverNote } from '../../coverage/delays/useCoverNote'
import { useHospitalStep } from './context'

export default function HospitalDependentChoiceScreen() {
  const t = useT()
  const { people, answers, goOn } = useHospitalStep()
  return (
    <StepPage title={t('app:hospitalDependentChoiceTitle')}>
      {people.map((dependent) => (
        <HospitalDependentChoiceItem
          key={dependent.id}
          dependent={dependent}
          selected={dependent.id === answers.dependent?.id}
          onPress={() => goOn({ dependent })}
        />
      ))}
    </StepPage>
  )
}

function emojiOf({ type, user }: BeDependent) {
  if (type === 'child') return '🐣'
  return user.gender === 'M' ? '👨' : '👩'
}

interface ItemProps {
  dependent: BeDependent
  selected: boolean
  onPress(): void
}

function HospitalDependentChoiceItem({ dependent, ...row }: ItemProps) {
  const t = useT()
  const { cover, mayBeCovered, hasFailed, retry } = useMayBeCovered(dependent.user.id, 'hospitalization')
  const note = useCoverNote(dependent, cover?.waitingPeriod)
  const firstName = dependent.user.firstName ?? ''

  if (mayBeCovered === undefined)
    return hasFailed ? (
      <IncompleteNotice message={t('app:preCare.coverFailed', { firstName })} onRetry={retry} />
    ) : (
      <Loader color="brand" sx={{ marginVertical: '$px24' }} />
    )
  return (
    <SelectOptionItem
      title={firstName}
      subtitle={mayBeCovered ? note : t('app:preCare.notCovered')}
      decorProps={{ type: 'emoji', visual: emojiOf(dependent) }}
      disabled={!mayBeCovered}
      hideCaret={!mayBeCovered}
      {...row}
    />
  )
}
