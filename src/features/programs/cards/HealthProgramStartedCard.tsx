import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { toSummary, toTask } from '../destinations'
import { usePostExerciseEventForLastCompletedTask } from '../events/usePostExerciseEvent'
import type { FullHealthProgram, HealthProgram } from '../program/HealthProgram'
import { useAssignedCoach } from '../program/useAssignedCoach'
import { useProgramStatus } from '../program/useProgramStatus'
import { useProgramPage } from '../program/useProgramWithSlug'
import { useActiveTask } from '../state/useActiveTask'
import { useProgramTracking } from '../tracking/useProgramTracking'
import { useT } from '../typed'
import { HealthProgramActiveTaskCard } from './HealthProgramActiveTaskCard'
import { HealthProgramEnrollmentCard } from './HealthProgramEnrollmentCard'
import { HealthProgramInConstructionCard } from './HealthProgramInConstructionCard'
import { HealthProgramPausedCard } from './HealthProgramPausedCard'
import { HealthProgramPostExerciseEventCard } from './HealthProgramPostExerciseEventCard'
import { HealthProgramRewardCard } from './HealthProgramRewardCard'
import type { ProgramCardProps } from './props'
import { startedCardOf } from './startedCardOf'

interface Props<Program> extends ProgramCardProps<Program> {
  variant: 'large' | 'small'
}

/** How far the member is with a programme, and the way on. */
export function HealthProgramStartedCard({ program, ...rest }: Props<Pick<HealthProgram, 'slug'>>) {
  const { program: whole, queries } = useProgramPage(program.slug)
  if (!whole) return <PendingSection queries={queries} />
  return <HealthProgramStartedCardWithProgram {...rest} program={whole} />
}

export function HealthProgramStartedCardWithProgram(props: Props<FullHealthProgram>) {
  const { program, variant, shadow, onOpen } = props
  const t = useT()
  const { getProgramStatus } = useProgramStatus()
  const { trackProgramEvent } = useProgramTracking(program)
  const coach = useAssignedCoach(program)
  const event = usePostExerciseEventForLastCompletedTask(program)
  const card = startedCardOf(
    getProgramStatus(program),
    useActiveTask(program),
    coach && event && { coach, event },
  )

  switch (card?.name) {
    case 'paused':
      return <HealthProgramPausedCard program={program} shadow={shadow} onOpen={onOpen} />
    case 'inConstruction':
      return <HealthProgramInConstructionCard program={program} nextTask={card.task} shadow={shadow} />
    case 'enrollment':
      return <HealthProgramEnrollmentCard program={program} shadow={shadow} onOpen={onOpen} />
    case 'reward':
      return <HealthProgramRewardCard program={program} shadow={shadow} onOpen={onOpen} />
    case 'event':
      return (
        <HealthProgramPostExerciseEventCard
          {...card.event}
          nextTask={card.task}
          program={program}
          shadow={shadow}
          onOpen={onOpen}
        />
      )
    case 'locked':
      return (
        <HealthProgramActiveTaskCard
          variant="locked"
          program={program}
          task={card.task}
          shadow={shadow}
          // In its space, the way to all days stands above the card.
          {...(variant === 'small' && {
            ctaCopy: t('healthProgram:spaceHome.section.seeProgramCta'),
            onPress: () => onOpen(toSummary(program)),
          })}
        />
      )
    case 'active': {
      const { task } = card
      return (
        <HealthProgramActiveTaskCard
          variant={variant}
          program={program}
          task={task}
          shadow={shadow}
          onPress={() => {
            const properties = { name: 'program_section_active_task_card', content: task.id }
            trackProgramEvent({ name: 'button_clicked', properties })
            onOpen(toTask(program, task))
          }}
        />
      )
    }
    default:
      return null
  }
}
