import type { OffBoardingFlow } from '@/api-sdk/content/programJourney'

type Slide = Pick<OffBoardingFlow['slides'][number], 'contentType'>

/** What shows of three pictures that stand one below the other: a trophy, the first days, the whole path. */
export interface RecapView {
  /** How many of them lie above the top of the screen. */
  passed: number
  isTrophyShown: boolean
  areDaysShown: boolean
  isPathShown: boolean
}

const atFirst: RecapView = { passed: 0, isTrophyShown: true, areDaysShown: false, isPathShown: false }

const changes: Record<Slide['contentType'], Partial<RecapView>> = {
  total_days: { isTrophyShown: true },
  time_spent: { passed: 1, isTrophyShown: false, areDaysShown: true },
  number_of_exercises: { passed: 2, areDaysShown: false, isPathShown: true },
}

/** Each slide changes what the ones before it have left. */
export const getRecapView = (slides: readonly Slide[], current: number) =>
  slides
    .slice(0, current + 1)
    .reduce<RecapView>((view, { contentType }) => ({ ...view, ...changes[contentType] }), atFirst)
