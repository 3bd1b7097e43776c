import { createContext, use, useMemo, useState, type ReactNode } from 'react'
import { useIsUnfinished } from '@/shared/common-mobile/navigation/unfinished'
import { answersOf, type Way } from './steps'

interface Survey {
  way: Way
  /** It `isOver` once its answers have left. */
  setWay(way: Way, isOver?: boolean): void
}

const Context = createContext<Survey | null>(null)

/** Holds the answers of the survey that is under way. They are nowhere else until the survey is sent. */
export function SurveyProvider({ children }: { children: ReactNode }) {
  const [{ way, isOver }, setProgress] = useState<{ way: Way; isOver: boolean }>({ way: [], isOver: false })
  useIsUnfinished(!isOver && Object.keys(answersOf(way)).length > 0)
  const survey = useMemo(
    (): Survey => ({ way, setWay: (passed, ends = false) => setProgress({ way: passed, isOver: ends }) }),
    [way],
  )
  return <Context value={survey}>{children}</Context>
}

export function useSurvey() {
  const survey = use(Context)
  if (!survey) throw new Error('A survey needs a <SurveyProvider> above it')
  return survey
}
