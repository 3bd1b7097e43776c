import { VStack } from '@/design-system'
import { HealthProgramPromotionalCard } from '@/features/programs/cards/HealthProgramPromotionalCard'
import { HealthProgramStartedCard } from '@/features/programs/cards/HealthProgramStartedCard'
import type { ProgramStep } from '@/features/programs/destinations'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { useFrNavigation, useT } from '../../../typed'
import { HealthSection } from './HealthSection'
import type { TabPrograms } from './useTabPrograms'

/** Few members have a programme, so nothing holds its place while they load. */
export function ProgramsSections({ inProgress, recommended, queries, hasFailed }: TabPrograms) {
  const t = useT()
  const navigation = useFrNavigation()
  const onOpen = (step: ProgramStep) => navigation.navigate(...step)
  return (
    <>
      {(inProgress.length > 0 || hasFailed) && (
        <HealthSection title={t('app:healthTab.programs.inProgress', { count: inProgress.length })}>
          {hasFailed && <PendingSection queries={queries} />}
          <VStack gap="$px8">
            {inProgress.map((program) => (
              <HealthProgramStartedCard
                key={program.slug}
                variant="small"
                program={program}
                onOpen={onOpen}
              />
            ))}
          </VStack>
        </HealthSection>
      )}
      {recommended.length > 0 && (
        <HealthSection title={t('app:healthTab.programs.recommended')}>
          <VStack gap="$px8">
            {recommended.map((program) => (
              <HealthProgramPromotionalCard
                key={program.slug}
                dismissable
                program={program}
                onOpen={onOpen}
              />
            ))}
          </VStack>
        </HealthSection>
      )}
    </>
  )
}
