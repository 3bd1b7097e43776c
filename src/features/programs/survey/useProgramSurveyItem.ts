import type { MedicalAnswers } from '../conditions/medicalProfile'
import type { FullHealthProgram } from '../program/HealthProgram'
import { useProgramTracking } from '../tracking/useProgramTracking'
import { toItem, type ProgramMove } from './programSteps'
import { useEndOfSurvey } from './useEndOfSurvey'
import { useSurveyItem } from './useSurveyItem'

/** A page of a programme's survey: see `useSurveyItem`. */
export function useProgramSurveyItem(program: FullHealthProgram, itemId: string) {
  const { surveyItems, surveyMedicalProfileSourceType, conditionAliases } = program
  const { pass, ...place } = useSurveyItem(
    surveyItems,
    itemId,
    surveyMedicalProfileSourceType,
    conditionAliases,
  )
  const { trackProgramEvent } = useProgramTracking(program)
  const { submit } = useEndOfSurvey(program)
  const index = surveyItems.findIndex(({ id }) => id === itemId)
  const item = surveyItems[index]

  return {
    ...place,
    index,
    /** Keeps the answers and gives what follows. After the last item they are sent. */
    async moveOn(answers: MedicalAnswers = {}): Promise<ProgramMove> {
      trackProgramEvent({
        name: 'health_program_diagnosis_survey_navigate_to_next_screen',
        properties: { id: itemId, type: item?.__typename, title: item?.title ?? undefined },
      })
      const passed = pass(answers)
      return passed.next ? toItem(program, passed.next, item) : submit(passed.answers)
    },
  }
}
