/*
 * Draws the card for the day that comes next in two parts. NextDay shows a task's picture as a
 * large path tile and puts its children below it; NextDayDetails supplies words for such a place:
 * title, subtitle, and then either a countdown tag or a note that a check-up comes first. The
 * details look up the pending event themselves, while whether the day is available is handed in by
 * the caller.
 */
import type { ReactNode } from 'react'
import { Box, HStack, Icon, Text, VStack } from '@/design-system'
import { ProgressPathItem } from '@/shared/common-mobile/progress-path/ProgressPathItem'
import { largeItemSize } from '@/shared/common-mobile/progress-path/sizes'
import { DatoImage } from '@/shared/health-content/DatoImage'
import { AvailabilityCountdownTag } from '../../cards/AvailabilityCountdownTag'
import { withoutEmojis } from '../../cards/withoutEmojis'
import {
  usePostExerciseEvent,
  usePostExerciseEventForLastCompletedTask,
} from '../../events/usePostExerciseEvent'
import { getTaskIcon, getTaskPicture, getTaskSubtitle, getTaskTitle } from '../../program/descriptions'
import type { HealthProgramTask } from '../../program/HealthProgram'
import { useFormatProgramString } from '../../program/useFormatProgramString'
import type { ProgramTask } from '../../task/TaskPage'
import { useT } from '../../typed'

interface SideProps {
  task: HealthProgramTask
  status: 'to-reveal' | 'revealed' | 'active'
  children: ReactNode
}

/** One side of the next day's card: its tile, as on the path, and what is told of it. */
export const NextDay = ({ task, status, children }: SideProps) => (
  <VStack gap="$px24" sx={{ alignItems: 'center', paddingTop: '$px12' }}>
    <ProgressPathItem
      picture={({ size, blurRadius }) => (
        <DatoImage image={getTaskPicture(task)} width={size} height={size} blurRadius={blurRadius} />
      )}
      status={status}
      itemSize={largeItemSize}
    />
    {children}
  </VStack>
)

/** What the next day holds, and when it opens. */
export function NextDayDetails({ program, task, isAvailableNow }: ProgramTask & { isAvailableNow: boolean }) {
  const t = useT()
  const format = useFormatProgramString(program)
  // May be missing, and then the subtitle stands alone in its row.
  const icon = getTaskIcon(task)
  // Undefined when the last completed day has no event or its event is done. A film can be pending
  // here too, so this alone doesn't replace the countdown.
  const pending = usePostExerciseEventForLastCompletedTask(program)
  // True just for a check-up that can be answered: not excused, with an assigned coach and no
  // known lack of consent. An excused check-up is still pending, yet the countdown shows.
  const waitsForMember = usePostExerciseEvent(program).isMandatoryEvent
  return (
    <VStack gap="$px4" sx={{ alignItems: 'center' }}>
      <Text weight="medium" textAlign="center">
        {withoutEmojis(format(getTaskTitle(task)))}
      </Text>
      <HStack gap="$px4" sx={{ alignItems: 'center' }}>
        {icon && <Icon visual={icon} size="size16" color="grey700" />}
        <Text size="size14" color="grey700">
          {getTaskSubtitle(task, t)}
        </Text>
      </HStack>
      {pending && waitsForMember(pending) ? (
        // The day alone doesn't open it.
        <Text size="size14" color="warning700HighContrast" textAlign="center">
          {t('healthProgram:postExercise.opensAfterCheckup')}
        </Text>
      ) : (
        <Box sx={{ marginTop: '$px4' }}>
          <AvailabilityCountdownTag isShort day={task.day} isAvailableNow={isAvailableNow} />
        </Box>
      )}
    </VStack>
  )
}
