import { createContext, use, useMemo, useState, type ReactNode } from 'react'
import type { Way } from './steps'

interface Survey {
  way: Way
  setWay(way: Way): void
}

const Context = createContext<Survey | null>(null)

/** Holds the answers of the survey that is under way. They are nowhere else until the survey is sent. */
export function SurveyProvider({ children }: { children: ReactNode }) {
  const [way, setWay] = useState<Way>([])
  return <Context value={useMemo(() => ({ way, setWay }), [way])}>{children}</Context>
}

export function useSurvey() {
  const survey = use(Context)
  if (!survey) throw new Error('A survey needs a <SurveyProvider> above it')
  return survey
}
