/*
 * Lists the categories that need work, with a way to see a doctor below them. The score selects
 * the categories, and the medical profile supplies what is said about each. How much there is to
 * say then decides the words and whether the character is shown.
 */
import { VStack } from '@/design-system'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useT } from '../../../../typed'
import { useScreening } from '../context'
import { SeeDoctor } from '../SeeDoctor'
import { getAppreciations, getAttentionPointsCategories } from '../survey/results'
import { AppreciationItems } from './AppreciationItems'
import { ResultPage } from './ResultPage'

/** With more lines than these, they need the character's place. */
const MOST_LINES_WITH_TUMBIT = 7

/** The categories to work on, the weakest first. */
export default function AttentionPointsScreen() {
  const t = useT()
  const { results } = useScreening()
  if (!results) return <PendingPage queries={[]} mayBeGone />

  const appreciations = getAppreciations(getAttentionPointsCategories(results.score), results.medicalProfile)
  // Counts the lines of text, not the categories. Three categories with 3, 3 and 2 lines make 8,
  // so the character is left out, while 7 lines still leave room for it. No lines at all bring the
  // heart.
  const lines = appreciations.flatMap(({ items }) => items).length
  const state = appreciations.length ? 'averageOrBad' : 'good'
  return (
    <ResultPage
      title={t('app:lifestyleScreeningAttentionPointsScreen.title')}
      subtitle={t(`app:lifestyleScreeningAttentionPointsScreen.subtitle.${state}`)}
      tumbit={lines === 0 ? 'heart' : lines <= MOST_LINES_WITH_TUMBIT ? 'thinking' : undefined}
      cta={t(`app:lifestyleScreeningAttentionPointsScreen.cta.${state}`)}
    >
      <VStack gap="$px16">
        <AppreciationItems appreciations={appreciations} />
        <SeeDoctor />
      </VStack>
    </ResultPage>
  )
}
