import { useMemo } from 'react'
import { useDispatch } from 'react-redux'
import { useMedicalProfile } from '../conditions/useMedicalProfile'
import type { StoredProgramStatus } from '../state/HealthProgramState'
import { canBeResumed, healthProgramActions, useHealthProgramSelector } from '../state/healthPrograms'
import { hasCompletedSurvey } from '../survey/hasCompletedSurvey'
import type { HealthProgram } from './HealthProgram'
import { programStatusOf } from './programStatus'

type Program = Pick<HealthProgram, 'slug' | 'tasks' | 'surveyMedicalProfileSourceType'>

export function useProgramStatus() {
  const { traits, isWithheld } = useMedicalProfile()
  const states = useHealthProgramSelector(({ healthPrograms }) => healthPrograms)
  const dispatch = useDispatch()

  return useMemo(
    () => ({
      getProgramStatus(program: Program) {
        const state = states[program.slug]
        if (isWithheld && canBeResumed(state)) return 'paused'
        return programStatusOf(program, state, traits && hasCompletedSurvey(program, traits))
      },
      updateProgramStatus: ({ slug }: Pick<Program, 'slug'>, status: StoredProgramStatus) =>
        dispatch(healthProgramActions.updateProgramStatus({ programSlug: slug, status })),
    }),
    [traits, isWithheld, states, dispatch],
  )
}
