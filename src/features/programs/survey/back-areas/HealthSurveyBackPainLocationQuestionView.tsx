/*
 * Lets the member choose one or more areas on a drawn back and records their names as a single
 * text. The silhouette and the areas get the same scale, which keeps them aligned at any width.
 */
import { useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSpokenTitle } from '../questions/HealthSurveyQuestionTitle'
import type { QuestionProps } from '../questions/question'
import { QuestionPage } from '../questions/QuestionPage'
import type { HealthProgramSurveyBackPainLocationQuestionRecord } from '@/api-sdk/content/surveys'
import { backAreas, SILHOUETTE, type BackPainLocationArea } from './areas'
import { BackSilhouette } from './BackSilhouette'
import { LocationArea } from './LocationArea'

type Name = BackPainLocationArea['name']

/** Wider, the drawing would be higher than a desk's window. */
const MAX_WIDTH = 480

export function HealthSurveyBackPainLocationQuestionView(
  props: QuestionProps<HealthProgramSurveyBackPainLocationQuestionRecord>,
) {
  const { question, onAnswerSelected } = props
  const spokenTitle = useSpokenTitle(props)
  // A window 390 wide gives a scale of 1. One of 1200 is cut to 480, which gives about 1.23.
  const scale = Math.min(useWindowDimensions().width, MAX_WIDTH) / SILHOUETTE.width
  const [chosen, setChosen] = useState<Name[]>([])

  // Works on the latest names instead of those of the last render, so quick presses don't
  // overwrite each other.
  const toggle = (name: Name) =>
    setChosen((names) => (names.includes(name) ? names.filter((one) => one !== name) : [...names, name]))

  return (
    <QuestionPage
      {...props}
      button={{
        disabled: chosen.length === 0,
        // Names stand in the order in which they were pressed: lower back, then neck, gives
        // "lower_back,neck".
        onPress: () => onAnswerSelected({ [question.healthTrait.name]: chosen.join() }),
      }}
    >
      <View role="group" aria-label={spokenTitle} style={styles.drawing}>
        <BackSilhouette scale={scale} />
        {backAreas.map((area) => (
          <LocationArea
            key={area.name}
            area={area}
            scale={scale}
            selected={chosen.includes(area.name)}
            onPress={() => toggle(area.name)}
          />
        ))}
      </View>
    </QuestionPage>
  )
}

const styles = StyleSheet.create({ drawing: { alignSelf: 'center', marginVertical: 'auto' } })
