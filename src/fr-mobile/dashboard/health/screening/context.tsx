import { useMemo, useRef, useState, type ReactNode } from 'react'
import { useLatest } from '@/foundation/hooks'
import { neededContext } from '@/foundation/neededContext'
import { useIsUnfinished } from '@/shared/common-mobile/navigation/unfinished'
import { useLifestyleSurvey, type SurveyCategory } from './survey/lifestyleSurvey'
import type { CategoryId, ScreeningResults, SelectedProfessional, SurveyAnswer } from './survey/types'
import { useFinishSurvey } from './survey/useFinishSurvey'

interface Progress {
  /** In the order of the survey. */
  answers: readonly SurveyAnswer[]
  /** There once the last category is answered. */
  results?: ScreeningResults
  selectedProfessional?: SelectedProfessional
}

interface Actions {
  /**
   * Stores a category's answers in place of earlier ones: for each question the place of its choice, from 0.
   * After the last category the results are there, and the answers leave for the server.
   */
  keepAnswers(category: CategoryId, choices: readonly number[]): void
  /** Nothing when the member goes on without a professional. */
  selectProfessional(selected: SelectedProfessional | undefined): void
  /** For developers: the pages then show results that nobody has sent. */
  showResults(results: ScreeningResults): void
  /** For who stores something and goes on in the same press, before anything is drawn again. */
  latest(): Progress
}

export interface Screening extends Progress, Actions {
  /** The categories that the member is asked. */
  survey: readonly SurveyCategory[]
}

const [Context, useScreening] = neededContext<Screening>('The screening needs a <ScreeningProvider> above it')
export { useScreening }

/** Holds the answers of the survey that is under way. They are nowhere else until the survey is sent. */
export function ScreeningProvider({ children }: { children: ReactNode }) {
  const current = useLifestyleSurvey()
  // Once it has begun it stays as it is: a question that came late would be one that nobody was asked.
  const [begun, setBegun] = useState<readonly SurveyCategory[]>()
  const survey = begun ?? current
  const [progress, setProgress] = useState<Progress>({ answers: [] })
  useIsUnfinished(progress.answers.length > 0 && !progress.results)
  const newest = useRef(progress)
  const rules = useLatest({ survey, finish: useFinishSurvey() })

  const actions = useMemo((): Actions => {
    function update(changes: Partial<Progress>) {
      newest.current = { ...newest.current, ...changes }
      setProgress(newest.current)
    }
    // Whoever was chosen before was chosen for other results.
    const showResults = (results: ScreeningResults) => update({ results, selectedProfessional: undefined })

    return {
      keepAnswers(category, choices) {
        const { survey, finish } = rules.current
        setBegun(survey)
        const given = choices.map((choice, question) => ({ category, question, choice }))
        const answers = survey.flatMap(({ id }) =>
          id === category ? given : newest.current.answers.filter((answer) => answer.category === id),
        )
        update({ answers })
        const isComplete = survey.every(({ id }) => answers.some((answer) => answer.category === id))
        if (isComplete && category === survey.at(-1)?.id) showResults(finish(answers))
      },
      selectProfessional: (selectedProfessional) => update({ selectedProfessional }),
      showResults,
      latest: () => newest.current,
    }
  }, [rules])

  const screening = useMemo(() => ({ ...progress, ...actions, survey }), [progress, actions, survey])
  return <Context value={screening}>{children}</Context>
}
