import { BottomSheet, Button, SelectInput, SwitchNext, VStack } from '@/design-system'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import type { FullHealthProgram } from '../program/HealthProgram'
import { useProgramPage, useSegmentsForProgramWithSlug } from '../program/useProgramWithSlug'
import { useScheduleAllRemindersForDebug } from '../reminders/useScheduleAllRemindersForDebug'
import { useHealthProgramSelector } from '../state/healthPrograms'
import { useProgramDebugUtils } from '../state/useProgramDebugUtils'
import { useT, type ProgramScreen } from '../typed'

export default function HealthProgramDebugModalScreen({ route }: ProgramScreen<'HealthProgramDebugModal'>) {
  const { program, queries } = useProgramPage(route.params.programSlug)
  return program ? <DebugSheet program={program} /> : <PendingPage queries={queries} mayBeGone />
}

/** No segment is forced: the member's answers choose it. */
const OWN_SEGMENT = ''

function DebugSheet({ program }: { program: FullHealthProgram }) {
  const t = useT()
  const close = useCloseScreen()
  const segments = useSegmentsForProgramWithSlug(program.slug)
  const currentDay = useHealthProgramSelector(
    ({ healthPrograms }) => healthPrograms[program.slug]?.currentDay,
  )
  const tools = useProgramDebugUtils(program)
  const { scheduleAllRemindersForDebug } = useScheduleAllRemindersForDebug(program)
  const task = program.tasks.find(({ day }) => day === currentDay) ?? program.tasks.at(-1)

  const thenClose = (change: () => void) => () => {
    change()
    close()
  }
  return (
    <BottomSheet.View closeButton="close" title={t('healthProgram:debug.title')}>
      <VStack gap="$px16">
        <SelectInput
          label={t('healthProgram:debug.day')}
          items={program.tasks.map(({ day, title }) => ({ value: day, label: `${day} • ${title}` }))}
          value={currentDay}
          onChange={tools.setCurrentDay}
        />
        {segments.length > 0 && (
          <SelectInput
            label={t('healthProgram:debug.segment')}
            items={[
              { value: OWN_SEGMENT, label: t('healthProgram:debug.ownSegment') },
              ...segments.map(({ slug, title }) => ({ value: slug, label: title })),
            ]}
            value={tools.forcedSegmentSlug ?? OWN_SEGMENT}
            onChange={(slug) => tools.setForcedSegmentSlug(slug || undefined)}
          />
        )}
        <SwitchNext
          checked={tools.areAllTasksUnlocked}
          onChange={tools.setAreAllTasksUnlocked}
          label={t('healthProgram:debug.unlockAll')}
        />
        <SwitchNext
          checked={tools.areFastRemindersEnabled}
          onChange={tools.setFastRemindersEnabled}
          label={t('healthProgram:debug.fastReminders')}
        />
      </VStack>
      <BottomSheet.Actions>
        {program.notifications && task && (
          <Button variant="secondary" onPress={thenClose(() => scheduleAllRemindersForDebug(task))}>
            {t('healthProgram:debug.allReminders')}
          </Button>
        )}
        <Button variant="secondary" onPress={thenClose(tools.completeProgram)}>
          {t('healthProgram:debug.complete')}
        </Button>
        <Button variant="secondary" onPress={thenClose(tools.resetProgramProgress)}>
          {t('healthProgram:debug.resetProgress')}
        </Button>
        <Button variant="danger-secondary" onPress={thenClose(tools.resetProgram)}>
          {t('healthProgram:debug.resetAll')}
        </Button>
      </BottomSheet.Actions>
    </BottomSheet.View>
  )
}
