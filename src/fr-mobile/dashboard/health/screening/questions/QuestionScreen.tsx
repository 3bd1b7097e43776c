/*
 * Asks the questions of one category within a single route, where the position is component state
 * and not a route parameter. The outer component finds the category, and the inner one holds the
 * position and the choices made so far. Those choices stay local until the last question is
 * answered. Then they are handed to the screening context and the member goes on. Going back walks
 * through the questions before it leaves the page.
 */
import { useEffect, useRef, useState } from 'react'
import type { ScrollView, View } from 'react-native'
import { Box, Screen, SelectOptionItem, VStack } from '@/design-system'
import { Shield } from '@/features/programs/frame/Shield'
import { moveFocus } from '@/platform/focus'
import { usePreventNavigatingBack } from '@/shared/common-mobile/navigation/usePreventNavigatingBack'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import type { FrScreen } from '../../../../typed'
import { useScreening } from '../context'
import { useSurveyTexts, type SurveyCategory } from '../survey/lifestyleSurvey'
import { getMedicalProfileFromSurveyAnswers } from '../survey/medicalProfile'
import { useGoOn } from '../useGoOn'
import { useTrackStep } from './useTrackStep'

type Props = FrScreen<'LifestyleScreeningQuestion'>

/** The questions of one category, one after the other. */
export default function QuestionScreen({ navigation, route }: Props) {
  // Looked up in a component of its own, so that the hooks of `Questions` can count on a category
  // and are not skipped by the early return.
  const category = useScreening().survey.find(({ id }) => id === route.params.category)
  if (!category) return <PendingPage queries={[]} mayBeGone />
  return <Questions navigation={navigation} category={category} />
}

interface QuestionsProps extends Pick<Props, 'navigation'> {
  category: SurveyCategory
}

function Questions({ navigation, category: { id, name, questions } }: QuestionsProps) {
  const textOf = useSurveyTexts()
  const goOn = useGoOn()
  // `answers` holds the categories together in one list. Below, the position within the filtered
  // list stands for the question's number, so this relies on the answers lying in the order of the
  // questions.
  const { answers, keepAnswers } = useScreening()
  // Lasts as long as the screen stays mounted. A screen that is mounted anew begins at the first
  // question, even if the category was answered before.
  const [index, setIndex] = useState(0)
  // Whoever comes back to a finished category finds it as it was answered.
  const [chosen, setChosen] = useState(() =>
    answers.filter(({ category }) => category === id).map(({ choice }) => choice),
  )
  // Android's own back button takes the same path as the one in the navigation bar, so both step
  // back by one question.
  usePreventNavigatingBack({ customAndroidHandler: goBack })
  // Undefined for a category without questions, in which case the page shows its bar and no body.
  const question = questions[index]
  // The words about a baby may name the child, so only their key is told.
  const asked = id === 'baby' ? question?.text : question && textOf(question.text)
  // The position is part of what is told, so each question counts as a view of its own although
  // the route stays the same.
  useTrackStep('LifestyleScreeningQuestion', { category: textOf(name), index, question: asked })

  // Each question begins at the top and is read out. Its rows are those of the last one, with other words.
  const list = useRef<ScrollView>(null)
  const words = useRef<View>(null)
  useEffect(() => {
    list.current?.scrollTo({ y: 0, animated: false })
    moveFocus(words.current)
  }, [index])

  // From the third question, index 2, this leads to index 1. At index 0 it leaves the page, and
  // choices not yet given to `keepAnswers` go with it.
  function goBack() {
    if (index > 0) setIndex(index - 1)
    else navigation.goBack()
  }

  // Works on a copy, since state must not be changed in place. With choices [1, 0, 2] at index 1,
  // choice 3 gives [1, 3, 2]: the earlier choice is replaced and later ones remain.
  function answer(choice: number) {
    const given = Object.assign([...chosen], { [index]: choice })
    setChosen(given)
    if (index + 1 < questions.length) return setIndex(index + 1)
    // Reached at the last question: of five, index 3 still moves to 4, and index 4 ends here. It
    // passes `given`, because `chosen` does not hold the new choice until the next render.
    keepAnswers(id, given)
    goOn()
  }

  // Worked out anew on each render from this category's choices, so that an answer can decide
  // which choices a later question offers.
  const profile = getMedicalProfileFromSurveyAnswers(
    chosen.map((choice, place) => ({ category: id, question: place, choice })),
  )
  // At index 1 of 5 the bar reads "2 / 5" and stands at 0.4. A choice is left out only if its
  // `isOffered` returns false, so one without that function is shown. `place` counts in the full
  // list: with the second of three choices hidden, the third is still stored as 2.
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        title={textOf(name)}
        alwaysShowTitle
        subtitle={`${index + 1} / ${questions.length}`}
        progress={(index + 1) / questions.length}
        leftItem={<Screen.BackButton onPress={goBack} />}
      />
      {question && (
        <Screen.ScrollView scrollRef={list}>
          <Box
            ref={words}
            accessible
            tabIndex={-1}
            sx={{ marginTop: '$px32', outlineWidth: 0, outlineStyle: 'solid' }}
          >
            <Screen.Title title={textOf(question.text)} />
          </Box>
          <Shield step={index}>
            <VStack gap="$px16" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
              {question.choices.map(
                ({ text, explanation, isOffered }, place) =>
                  isOffered?.(profile) !== false && (
                    <SelectOptionItem
                      key={place}
                      title={textOf(text)}
                      subtitle={explanation && textOf(explanation)}
                      selected={chosen[index] === place}
                      hideCaret
                      onPress={() => answer(place)}
                    />
                  ),
              )}
            </VStack>
          </Shield>
        </Screen.ScrollView>
      )}
    </Screen.Container>
  )
}
