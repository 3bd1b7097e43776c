import { Box, Text } from '@/design-system'
import type { FullHealthProgram, HealthProgramTask } from '../../program/HealthProgram'
import { useProgramStatus } from '../../program/useProgramStatus'
import { useActiveTask } from '../../state/useActiveTask'
import { nextDayOf } from '../../task/completed/nextDayOf'
import { RevealCardAnimation } from '../../task/completed/RevealCardAnimation'
import { useT } from '../../typed'
import { RevealStepButtons } from '../RevealStepButtons'
import { HealthProgramPostExerciseBottomSheet, type StepProps } from './HealthProgramPostExerciseBottomSheet'
import { NextDay, NextDayDetails } from './NextDay'

interface Props extends StepProps {
  program: FullHealthProgram
  isRevealed: boolean
  feelsWorse: boolean
  onReveal(): void
  onLeave(): void
  onStart(task: HealthProgramTask): void
}

/** Turns over the next day, and leads out. */
export function HealthProgramPostExerciseNextDayBottomSheet(props: Props) {
  const { program, isRevealed, feelsWorse, onReveal, onLeave, onStart, ...sheet } = props
  const t = useT()
  const status = useProgramStatus().getProgramStatus(program)
  const next = nextDayOf(status, useActiveTask(program))
  const title = next ? 'nextDayTitle' : status === 'completed' ? 'programOver' : 'comingSoon'
  return (
    <HealthProgramPostExerciseBottomSheet {...sheet} title={t(`healthProgram:postExercise.${title}`)}>
      {next && (
        <Box sx={{ alignItems: 'center' }}>
          <RevealCardAnimation
            isFlipped={isRevealed}
            onFlip={onReveal}
            itemBack={
              <NextDay task={next.task} status="to-reveal">
                <Text weight="medium" color="action700">
                  {t('healthProgram:postExercise.reveal')}
                </Text>
              </NextDay>
            }
            itemFront={
              <NextDay task={next.task} status={next.isAvailableNow ? 'active' : 'revealed'}>
                <NextDayDetails {...next} program={program} />
              </NextDay>
            }
          />
        </Box>
      )}
      {(isRevealed || !next) && <RevealStepButtons {...{ program, feelsWorse, onLeave, onStart }} />}
    </HealthProgramPostExerciseBottomSheet>
  )
}
