/*
 * Introduces one category of the survey before its questions are asked. The category named by the
 * route is looked up in the survey of the screening context, which supplies the title, the
 * button's words and the artwork. A flag chooses between two looks of the same page. A category
 * that is unknown, unscored or without an introduction ends in the pending page instead.
 */
import { Button, Emoji, HeadingNext, Screen, VStack } from '@/design-system'
import { Shield } from '@/features/programs/frame/Shield'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import type { FrScreen } from '../../../../typed'
import { useScreening } from '../context'
import { useSurveyTexts } from '../survey/lifestyleSurvey'
import { useIsPreventionAssessmentRevamp2024 } from '../survey/memberFacts'
import { SCORED_CATEGORIES } from '../survey/scoredCategories'
import { isScored } from '../survey/scores'
import { useGoOn } from '../useGoOn'
import { TransitionTumbit } from './TransitionTumbit'
import { useTrackStep } from './useTrackStep'

/** Says what the next questions are about. */
export default function QuestionIntroScreen({ route }: FrScreen<'LifestyleScreeningQuestionIntro'>) {
  const { category } = route.params
  const textOf = useSurveyTexts()
  const goOn = useGoOn()
  const isRevamp2024 = useIsPreventionAssessmentRevamp2024()
  // The empty object lets the destructuring succeed when no category matches. `name` and `intro`
  // are then undefined, and the check below catches it.
  const { name, intro } = useScreening().survey.find(({ id }) => id === category) ?? {}
  // Stands before the early return because hooks must run in the same order on each render. It
  // therefore also runs when the pending page is shown, with an undefined category if there is no
  // name.
  useTrackStep('LifestyleScreeningQuestionIntro', { category: name && textOf(name) })
  // Past this line `intro` is present and `category` is narrowed to a scored one, which the lookup
  // in `SCORED_CATEGORIES` needs.
  if (!intro || !isScored(category)) return <PendingPage queries={[]} mayBeGone />

  // The flag decides the gradient, the spacing, the figure and the button's size, so a change of
  // layout has to be checked in both looks. `intro.mascot` serves one of them and `intro.gradient`
  // the other.
  return (
    <Screen.Container backgroundColor="white">
      {isRevamp2024 ? (
        <Screen.Gradient variant="orange-to-pink-header" height={320} />
      ) : (
        <Screen.Gradient variant={intro.gradient} height={600} />
      )}
      <Screen.Nav backgroundColor="transparent" leftItem={<Screen.BackButton />} />
      <Screen.ScrollView contentContainerStyle={{ flexGrow: 1 }}>
        <VStack
          gap={isRevamp2024 ? '$px64' : '$px24'}
          sx={{
            flexGrow: 1,
            alignItems: 'center',
            justifyContent: 'center',
            paddingHorizontal: '$px16',
            paddingBottom: isRevamp2024 ? '$px64' : '$px24',
          }}
        >
          {isRevamp2024 ? (
            <TransitionTumbit visual={intro.mascot} background="bg4" />
          ) : (
            <Emoji visual={SCORED_CATEGORIES[category].picture} size={120} />
          )}
          <HeadingNext level="h1" size="md" align="center">
            {textOf(intro.title)}
          </HeadingNext>
        </VStack>
      </Screen.ScrollView>
      <Screen.FixedActionArea noShadow>
        <Shield>
          <Button size={isRevamp2024 ? 'md' : 'lg'} onPress={goOn}>
            {textOf(intro.buttonTitle)}
          </Button>
        </Shield>
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}
