import type { BeDependent } from '@/api-sdk/be/records/family'
import { Alert, SelectOptionItem, VStack } from '@/design-system'
import { useToday } from '@/foundation/today'
import { getDependentEmoji } from '@/shared/common-mobile/family/dependentEmoji'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { usePeopleToClaimFor } from '../../member/forWhom'
import { useT, type BeScreen } from '../../typed'
import { isFutureDependent } from '../coverage/delays/delays'
import { useCoverNote } from '../coverage/delays/useCoverNote'
import { useClaim } from './context'
import { afterPerson } from './steps'

const rowOf = (dependent: BeDependent) => ({
  title: dependent.user.firstName,
  decorProps: { type: 'emoji', visual: getDependentEmoji(dependent) } as const,
})

export default function SelectBeneficiaryScreen({ navigation }: BeScreen<'SelectBeneficiaryScreen'>) {
  const t = useT()
  const today = useToday()
  const { claim, update } = useClaim()
  const people = usePeopleToClaimFor()
  if (!people.data) return <PendingPage queries={[people]} />

  const { data: dependents, isIncomplete, isFetching, refetch } = people
  const future = dependents.filter((one) => isFutureDependent(one, today))
  const active = dependents.filter((one) => !future.includes(one))

  function choose({ user }: BeDependent) {
    update({ beneficiaryId: user.id })
    navigation.navigate(afterPerson(claim.requestType))
  }

  return (
    <ScreenContainer
      navProps={{ title: t(`app:postCare.selectBeneficiaryScreen.title.${claim.requestType}`) }}
    >
      <VStack gap="$px12" sx={{ paddingTop: '$px12' }}>
        {isIncomplete && <IncompleteNotice onRetry={refetch} />}
        {!active.length && !isIncomplete && !isFetching && (
          <Alert variant="informative" description={t('app:postCare.selectBeneficiaryScreen.nobody')} />
        )}
        {active.map((dependent) => (
          <SelectOptionItem key={dependent.id} {...rowOf(dependent)} onPress={() => choose(dependent)} />
        ))}
        {future.map((dependent) => (
          <FutureRow key={dependent.id} dependent={dependent} />
        ))}
      </VStack>
    </ScreenContainer>
  )
}

const FutureRow = ({ dependent }: { dependent: BeDependent }) => (
  <SelectOptionItem {...rowOf(dependent)} subtitle={useCoverNote(dependent)} disabled hideCaret />
)
