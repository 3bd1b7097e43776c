import { useCallback } from 'react'
import { formatOrdinal } from '@/foundation/money'
import type { FormatOptions } from '../conditions/evaluators'
import type { MedicalProfile } from '../conditions/medicalProfile'
import { useFormatStringWithMedicalProfile } from '../conditions/useFormatStringWithMedicalProfile'
import { useActiveTask } from '../state/useActiveTask'
import type { HealthProgram } from './HealthProgram'
import { useAssignedCoach } from './useAssignedCoach'

const daysOf = (name: string, day: number | undefined) =>
  day === undefined ? {} : { [name]: day, [`nth_${name}`]: formatOrdinal(day) }

/** Writes the templates of one programme. They also know the coach's name and the member's day. */
export function useFormatProgramString(program: HealthProgram, medicalProfile?: MedicalProfile) {
  const format = useFormatStringWithMedicalProfile(medicalProfile)
  const coachName = useAssignedCoach(program)?.firstName
  const { task, lastCompletedTask } = useActiveTask(program)
  const [day, completedDay] = [task?.day, lastCompletedTask?.day]
  const { conditionAliases: aliases } = program

  return useCallback(
    (template: string, { extraVariables }: Pick<FormatOptions, 'extraVariables'> = {}) =>
      format(template, {
        aliases,
        extraVariables: {
          ...(coachName !== undefined && { coach_name: coachName }),
          ...daysOf('completed_day', completedDay),
          ...daysOf('day', day),
          ...extraVariables,
        },
      }),
    [format, aliases, coachName, day, completedDay],
  )
}
