import { useMemo, useState, type ReactNode } from 'react'
import { neededContext } from '@/foundation/neededContext'
import type { Way } from './steps'

interface Progress {
  way: Way
  /** Its answers have left. */
  isOver: boolean
}

interface Survey extends Progress {
  setWay(way: Way, isOver?: boolean): void
}

const [Context, useSurvey] = neededContext<Survey>('A survey needs a <SurveyProvider> above it')
export { useSurvey }

/** Holds the answers of the survey that is under way. They are nowhere else until the survey is sent. */
export function SurveyProvider({ children }: { children: ReactNode }) {
  const [progress, setProgress] = useState<Progress>({ way: [], isOver: false })
  const survey = useMemo(
    (): Survey => ({ ...progress, setWay: (way, isOver = false) => setProgress({ way, isOver }) }),
    [progress],
  )
  return <Context value={survey}>{children}</Context>
}
