import type texts from '../texts/fr.json'
import type { CategoryId } from './types'

type WithoutGender<Key> = Key extends `${infer Base}_${'M' | 'F'}` ? Base : Key

/** A text of the survey. Some name the member's baby, or agree with the gender: `useSurveyTexts` fills them. */
export type SurveyTextKey = Extract<
  WithoutGender<keyof typeof texts>,
  `app:lifestyleScreening.${CategoryId}Category.${string}`
>

/** The tables name their texts by category and place. A test finds a place without a text. */
export const surveyText = (category: CategoryId, path: string) =>
  `app:lifestyleScreening.${category}Category.${path}` as SurveyTextKey
