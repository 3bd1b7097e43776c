import { useProgramPage } from '../program/useProgramWithSlug'
import { useSurvey } from './context'
import { isReached } from './steps'

interface Page {
  programSlug: string
  /** The pages before and after the questions have none. */
  itemId?: string
}

/** The programme of a page of its survey. */
export function useSurveyPage({ programSlug, itemId }: Page) {
  const page = useProgramPage(programSlug)
  const { way } = useSurvey()
  const items = page.program?.surveyItems ?? []
  return {
    ...page,
    /** Otherwise the presentation is shown in its place: a reload has forgotten the answers. */
    isReached: itemId === undefined ? way.length > 0 : isReached(items, way, itemId),
  }
}
