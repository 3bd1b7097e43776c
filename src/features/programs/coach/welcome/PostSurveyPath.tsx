/*
 * Draws the programme's path behind the page and slides it so that the place belonging to the
 * current step stands at a fixed height. A new step changes only the target of the transform, and
 * the transition moves the drawing there. The portrait and the reward icons are anchored to two
 * places of the path, whose ordinary items are hidden to make room. A mask on top limits how much
 * of the path is seen, and leaves less of it at 'Day1'.
 */
import { useWindowDimensions, View } from 'react-native'
import { MotionView } from '@/design-system'
import { getProgressPathOffsetForIndex } from '@/shared/common-mobile/progress-path/positions'
import { curvyPathProperties as curve } from '@/shared/common-mobile/progress-path/shapes'
import { HealthProgramProgressPath } from '../../path/HealthProgramProgressPath'
import { behindPage, MaskedBackground } from '../../path/MaskedBackground'
import { getProgressPathItemCount } from '../../path/places'
import type { FullHealthProgram } from '../../program/HealthProgram'
import { CoachOnPath, type CoachPortrait } from './CoachOnPath'
import { getCoachIndex } from './coachIndex'
import { RewardIcons } from './RewardIcons'
import type { PostSurveyFlowStep } from './welcomeSteps'

interface Props {
  program: FullHealthProgram
  step: PostSurveyFlowStep
  /** Nothing while nobody is known. */
  portrait: CoachPortrait | undefined
}

/** How far below the top of the screen the place stands that a step speaks of. */
const PLACE_TOP = 0.3

/** Shows behind the words where they lead. It is no more than a picture. */
export function PostSurveyPath({ program, step, portrait }: Props) {
  const { width, height } = useWindowDimensions()
  const isDarkTheme = program.theme?.isDarkTheme
  const placeCount = getProgressPathItemCount(program, curve.maxItems)
  const coachIndex = getCoachIndex(placeCount)
  const last = placeCount - 1
  // 'Intro' and 'Day1' share the first place, so the path travels to the coach, on to the end, and
  // then back to its start.
  const places: Record<PostSurveyFlowStep, number> = {
    Intro: 0,
    Coach: coachIndex,
    RewardIcons: last,
    Day1: 0,
  }
  // On a screen 800 high, a place with offset 900 needs a shift of 0.3 * 800 - 900 = -660, which
  // brings it to 240.
  const offset = getProgressPathOffsetForIndex(placeCount, places[step], curve, width)

  return (
    <View aria-hidden style={behindPage}>
      <MotionView
        style={{
          transform: [{ translateY: PLACE_TOP * height - offset }],
          transitionProperty: 'transform',
          transitionDuration: 300,
        }}
      >
        <HealthProgramProgressPath
          scaleToFit
          program={program}
          pathProperties={curve}
          focusedItem={{ index: 0, status: 'active' }}
          hiddenItemsIndexes={portrait ? [coachIndex, last] : [last]}
          renderAnchoredItem={({ index }) => {
            // Tested before the coach because the two places can coincide: with a single place,
            // both are 0 and the reward wins. Outside its own step the last place stays empty,
            // since its ordinary item is hidden throughout.
            if (index === last) return step === 'RewardIcons' && <RewardIcons />
            return index === coachIndex && portrait ? (
              <CoachOnPath portrait={portrait} isDarkTheme={isDarkTheme} />
            ) : null
          }}
        />
      </MotionView>
      <MaskedBackground
        program={program}
        topRange={[0.1, 0.2]}
        bottomRange={step === 'Day1' ? [0.36, 0.46] : [0.56, 0.68]}
      />
    </View>
  )
}
