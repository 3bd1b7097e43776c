import { Box, ListItem, Screen } from '@/design-system'
import type { FrScreen } from '../../../typed'
import { useScreening } from './context'
import type { CategoryId } from './survey/types'
import { useSurveyResults } from './survey/useSurveyResults'

const SAMPLE: Partial<Record<CategoryId, number[]>> = {
  prevention: [4, 4, 1, 2, 2],
  physicalActivity: [2, 0, 0, 1],
  diet: [1, 1, 2],
  sleep: [0, 0, 0],
  mentalHealth: [1, 1, 1],
  baby: [1, 1, 2],
  woman: [1, 3],
}

const PAGES = [
  'LifestyleScreeningScoreComputation',
  'LifestyleScreeningGoodNews',
  'LifestyleScreeningAppointments',
  'LifestyleScreeningAttentionPoints',
  'LifestyleScreeningRecommendation',
  'LifestyleScreeningScore',
  'LifestyleScreeningHealthProfessional',
  'LifestyleScreeningActionPlan',
] as const

/** For developers: each page of results, after sample answers that are never sent. */
export default function ScreeningDebugScreen({ navigation }: FrScreen<'LifestyleScreeningDebug'>) {
  const { survey, showResults } = useScreening()
  const getResults = useSurveyResults()

  function show(page: (typeof PAGES)[number]) {
    const answers = survey.flatMap(
      ({ id }) => SAMPLE[id]?.map((choice, question) => ({ category: id, question, choice })) ?? [],
    )
    showResults(getResults(answers).results)
    navigation.navigate(page)
  }

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title="Prevention Assessment" alwaysShowTitle leftItem={<Screen.BackButton />} />
      <Screen.ScrollView>
        <Box sx={{ paddingHorizontal: '$px16' }}>
          {PAGES.map((page) => (
            <ListItem
              key={page}
              title={page.replace('LifestyleScreening', '').replace(/(?!^)[A-Z]/g, (letter) => ` ${letter}`)}
              onPress={() => show(page)}
            />
          ))}
        </Box>
      </Screen.ScrollView>
    </Screen.Container>
  )
}
