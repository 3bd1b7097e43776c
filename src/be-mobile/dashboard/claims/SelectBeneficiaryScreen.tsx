import type { BeDependent } from '@/api-sdk/be/records/family'
import { RequestType } from '@/api-sdk/be/records/reimbursementRequest'
import { Alert, SelectOptionItem, VStack } from '@/design-system'
import { useToday } from '@/foundation/today'
import { getDependentEmoji } from '@/shared/common-mobile/family/dependentEmoji'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { usePeopleToClaimFor } from '../../member/forWhom'
import { useCoverEnd } from '../../member/useCoverEnd'
import { ContactUsLink } from '../../support/ContactUsLink'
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
  const { lastDay, mayHaveEnded } = useCoverEnd()
  const endedOn = mayHaveEnded ? lastDay : undefined
  if (!people.data) return <PendingPage queries={[people]} />

  const { data: dependents, isIncomplete, isFetching, refetch } = people
  const future = dependents.filter((one) => isFutureDependent(one, today))
  const active = dependents.filter((one) => !future.includes(one))
  const hasNobody = !active.length && !isIncomplete && !isFetching
  // Bills go on arriving after a cover has ended, also for whoever came along to a new employer's.
  const mayHaveEarlierCover =
    claim.requestType === RequestType.Claim && (future.length > 0 || (hasNobody && Boolean(endedOn)))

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
        {/* Those whose cover is to come have its first day on their rows. */}
        {hasNobody && (endedOn || !future.length) && (
          <Alert
            variant="informative"
            description={
              endedOn
                ? t('app:coverage.note.ended', { date: endedOn })
                : t('app:postCare.selectBeneficiaryScreen.nobody')
            }
          />
        )}
        {active.map((dependent) => (
          <SelectOptionItem key={dependent.id} {...rowOf(dependent)} onPress={() => choose(dependent)} />
        ))}
        {future.map((dependent) => (
          <FutureRow key={dependent.id} dependent={dependent} />
        ))}
        {(hasNobody || mayHaveEarlierCover) && (
          <ContactUsLink
            title={t(
              mayHaveEarlierCover
                ? 'app:postCare.selectBeneficiaryScreen.earlierCover'
                : 'app:contactUs.questionAboutYourCoverage',
            )}
            careContext={{ dependent_id: future.length === 1 ? future[0]?.user.id : undefined }}
          />
        )}
      </VStack>
    </ScreenContainer>
  )
}

const FutureRow = ({ dependent }: { dependent: BeDependent }) => (
  <SelectOptionItem {...rowOf(dependent)} subtitle={useCoverNote(dependent)} disabled hideCaret />
)
