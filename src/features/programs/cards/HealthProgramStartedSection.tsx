import { Box, Button, HeadingNext, HStack, Tag, VStack } from '@/design-system'
import { UpcomingSessionCard } from '@/shared/clinic/booking/sessions/SessionCard'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { useBookedEvent } from '../coach/booking/useBookedEvent'
import { toSummary, toTask } from '../destinations'
import type { FullHealthProgram } from '../program/HealthProgram'
import { useProgramStatus } from '../program/useProgramStatus'
import { useProgramPage } from '../program/useProgramWithSlug'
import { useHealthProgramSelector } from '../state/healthPrograms'
import { useActiveTask } from '../state/useActiveTask'
import { useT } from '../typed'
import { HealthProgramActiveTaskCard } from './HealthProgramActiveTaskCard'
import { HealthProgramStartedCardWithProgram } from './HealthProgramStartedCard'
import type { ProgramProps } from './props'
import { Section } from './Section'

/** The programme that the member follows, in its health space. */
export function HealthProgramStartedSection({ program, onOpen }: ProgramProps) {
  const { program: whole, queries } = useProgramPage(program.slug)
  const bookedEvent = useBookedEvent(program)
  return (
    <Section>
      {bookedEvent && (
        <Box sx={{ marginBottom: '$px24' }}>
          <UpcomingSessionCard session={bookedEvent} onOpen={onOpen} />
        </Box>
      )}
      <HealthProgramSectionHeader program={program} onOpen={onOpen} />
      {whole ? <Body program={whole} onOpen={onOpen} /> : <PendingSection queries={queries} />}
    </Section>
  )
}

function HealthProgramSectionHeader({ program, onOpen }: ProgramProps) {
  const t = useT()
  const { task, taskStatus } = useActiveTask(program)
  const status = useProgramStatus().getProgramStatus(program)
  const hasWayIn = status === 'enrolled' || status === 'completed'
  if (status === 'paused' || (!task && !hasWayIn)) return null
  return (
    <HStack gap="$px8" sx={{ flexWrap: 'wrap', alignItems: 'center', marginBottom: '$px12' }}>
      {task && (
        <HeadingNext level="h2" size="xs">
          {t('healthProgram:spaceHome.section.program.day', {
            day: task.day,
            dayCount: program.tasks.length,
          })}
        </HeadingNext>
      )}
      {task && taskStatus === 'done' && (
        <Tag color="positive">{t('healthProgram:spaceHome.section.program.done')}</Tag>
      )}
      {task && taskStatus === 'skipped' && (
        <Tag color="grey">{t('healthProgram:spaceHome.section.program.skipped')}</Tag>
      )}
      {hasWayIn && (
        <Box sx={{ marginLeft: 'auto' }}>
          {program.shouldHideSummaryScreen ? (
            <Button
              size="xs"
              variant="secondary"
              onPress={() => onOpen(['HealthProgramSettingsModal', { programSlug: program.slug }])}
            >
              {t('healthProgram:spaceHome.section.settingsCta')}
            </Button>
          ) : (
            <Button size="xs" variant="secondary" onPress={() => onOpen(toSummary(program))}>
              {t('healthProgram:spaceHome.section.seeProgramCta')}
            </Button>
          )}
        </Box>
      )}
    </HStack>
  )
}

function Body({ program, onOpen }: ProgramProps<FullHealthProgram>) {
  const { getProgramStatus } = useProgramStatus()
  const areAllTasksUnlocked = useHealthProgramSelector(
    ({ healthPrograms }) => healthPrograms[program.slug]?.areAllTasksUnlocked,
  )
  if (!areAllTasksUnlocked || getProgramStatus(program) !== 'enrolled')
    return <HealthProgramStartedCardWithProgram variant="large" program={program} onOpen={onOpen} />
  return (
    <VStack gap="$px16">
      {program.tasks.map((task) => (
        <HealthProgramActiveTaskCard
          key={task.id}
          variant="large"
          program={program}
          task={task}
          onPress={() => onOpen(toTask(program, task))}
        />
      ))}
    </VStack>
  )
}
