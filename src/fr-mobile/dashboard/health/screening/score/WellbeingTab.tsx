/*
 * Lays out one tab of the scores from top to bottom: the general score with its advice, the wheel,
 * then a card for each scored category. Score and step come in as props and go down unchanged, so
 * the cards and the wheel follow the same step. The general advice is looked up with plain `t`,
 * while names and advice of a category go through the survey's own lookup, which knows the
 * member's gender and the baby's name.
 */
import { VStack } from '@/design-system'
import { useT } from '../../../../typed'
import { SeeDoctor } from '../SeeDoctor'
import { useSurveyTexts } from '../survey/lifestyleSurvey'
import { SCORED_CATEGORIES } from '../survey/scoredCategories'
import { getCategoryAdvice, getGeneralAdvice } from '../survey/scores'
import type { ComputedScore } from './computation'
import { Revealing } from './Revealing'
import { ScoreCard } from './ScoreCard'
import { useTrackTab } from './useTrackTab'
import { ScoreWheel } from './wheel/ScoreWheel'

/** How the member's habits score: as a whole, as a picture, and one by one from the weakest on. */
export function WellbeingTab({ score, step }: ComputedScore) {
  const t = useT()
  const textOf = useSurveyTexts()
  useTrackTab(0, 'Wellbeing')
  return (
    <VStack gap="$px32" sx={{ paddingVertical: '$px16' }}>
      <Revealing step={step}>
        <VStack gap="$px16">
          <ScoreCard
            icon="❤️"
            score={score.general.score}
            advice={t(getGeneralAdvice(score.general.score))}
          />
          <SeeDoctor />
        </VStack>
      </Revealing>
      <ScoreWheel score={score} step={step} />
      <Revealing step={step}>
        <VStack gap="$px16">
          {score.byCategory.map((one) => {
            const { picture, name } = SCORED_CATEGORIES[one.category]
            // A category can come without advice. The `&&` below then skips the lookup, which
            // needs a key.
            const advice = getCategoryAdvice(one)
            return (
              <ScoreCard
                key={one.category}
                icon={picture}
                title={textOf(name)}
                score={one.score}
                advice={advice && textOf(advice)}
              />
            )
          })}
        </VStack>
      </Revealing>
    </VStack>
  )
}
