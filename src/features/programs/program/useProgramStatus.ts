import { useMemo } from 'react'
import { useDispatch } from 'react-redux'
import { useMedicalProfile } from '../conditions/useMedicalProfile'
import type { StoredProgramStatus } from '../state/HealthProgramState'
import { healthProgramActions, useHealthProgramSelector } from '../state/healthPrograms'
import { hasCompletedSurvey } from '../survey/hasCompletedSurvey'
import type { HealthProgram } from './HealthProgram'
import { programStatusOf } from './programStatus'

type Program = Pick<HealthProgram, 'slug' | 'tasks' | 'surveyMedicalProfileSourceType'>

export function useProgramStatus() {
  const { traits } = useMedicalProfile()
  const states = useHealthProgramSelector(({ healthPrograms }) => healthPrograms)
  const dispatch = useDispatch()

  return useMemo(
    () => ({
      getProgramStatus: (program: Program) =>
        programStatusOf(program, states[program.slug], hasCompletedSurvey(program, traits ?? [])),
      updateProgramStatus: ({ slug }: Pick<Program, 'slug'>, status: StoredProgramStatus) =>
        dispatch(healthProgramActions.updateProgramStatus({ programSlug: slug, status })),
    }),
    [traits, states, dispatch],
  )
}
