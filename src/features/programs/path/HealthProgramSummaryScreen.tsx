import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet, useWindowDimensions, View, type ScrollView } from 'react-native'
import { Screen } from '@/design-system'
import { ConfettiLayer } from '@/shared/common-mobile/confetti/ConfettiLayer'
import { getProgressPathOffsetForIndex } from '@/shared/common-mobile/progress-path/positions'
import {
  curvyPathProperties,
  verticalSineWavePathProperties,
} from '@/shared/common-mobile/progress-path/shapes'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { toEvent, toTask } from '../destinations'
import { usePostExerciseEvent } from '../events/usePostExerciseEvent'
import { HealthProgramScreenContainer } from '../frame/HealthProgramScreenContainer'
import type { FullHealthProgram } from '../program/HealthProgram'
import { useAssignedCoach } from '../program/useAssignedCoach'
import { useProgramConversations } from '../program/useProgramConversations'
import { useProgramStatus } from '../program/useProgramStatus'
import { useProgramPage } from '../program/useProgramWithSlug'
import { useActiveTask } from '../state/useActiveTask'
import { useT, type ProgramScreen } from '../typed'
import { ContactCoachSection } from './ContactCoachSection'
import { HealthProgramProgressPath } from './HealthProgramProgressPath'
import { MaskedBackground } from './MaskedBackground'
import { PlaceCaption } from './PlaceCaption'
import { getProgressPathItemCount, type PathEvent } from './places'
import { useFocusedPlace } from './useFocusedPlace'
import { usePlaceName } from './usePlaceName'

type Props = ProgramScreen<'HealthProgramSummary'>

export default function HealthProgramSummaryScreen({ navigation, route }: Props) {
  const { programSlug, hasJustEnrolled } = route.params
  const { program, queries } = useProgramPage(programSlug)
  if (!program) return <PendingPage queries={queries} mayBeGone />
  return <Summary program={program} hasJustEnrolled={hasJustEnrolled} navigation={navigation} />
}

/** On the curve, fewer days would stand a whole screen apart, and more would cover each other's titles. */
const [FEWEST_ON_CURVE, MOST_ON_CURVE] = [5, 12]

const shapeFor = (placeCount: number) =>
  placeCount >= FEWEST_ON_CURVE && placeCount <= MOST_ON_CURVE
    ? curvyPathProperties
    : verticalSineWavePathProperties

interface SummaryProps extends Pick<Props, 'navigation'> {
  program: FullHealthProgram
  hasJustEnrolled?: boolean
}

function Summary({ program, hasJustEnrolled, navigation }: SummaryProps) {
  const t = useT()
  const { width, height } = useWindowDimensions()
  const { getProgramStatus } = useProgramStatus()
  const nameOf = usePlaceName(program)
  const coach = useAssignedCoach(program)
  const conversation = useProgramConversations(program).data?.[0]
  const { task } = useActiveTask(program)
  const focusedItem = useFocusedPlace(program)
  const { isEventCompleted } = usePostExerciseEvent(program)
  const scrollView = useRef<ScrollView>(null)

  const { slug: programSlug, tasks, theme } = program
  const placeCount = getProgressPathItemCount(program, Infinity)
  const shape = shapeFor(placeCount)

  // The day may only be known after the path has been drawn.
  const [pathTop, setPathTop] = useState<number>()
  const focusedY = getProgressPathOffsetForIndex(placeCount, focusedItem.index, shape, width)
  const scrollOffset = pathTop === undefined ? 0 : Math.max(pathTop + focusedY - height / 2, 0)
  const scrollToFocus = useEffectEvent(() =>
    scrollView.current?.scrollTo({ y: scrollOffset, animated: false }),
  )
  // Not when the window is resized: whoever has scrolled away stays there.
  useEffect(() => scrollToFocus(), [pathTop, focusedItem.index])

  /** A film can be seen again. What the coach has asked for waits here for whoever put it off. */
  function openingOf(event: PathEvent) {
    const isFilm = event.__typename === 'HealthProgramPostExerciseVideoEventRecord'
    const step = isFilm || (coach && !isEventCompleted(event)) ? toEvent(program, event) : undefined
    return step && (() => navigation.navigate(...step))
  }

  return (
    <HealthProgramScreenContainer program={program} themeState="summary">
      <Screen.Nav
        leftItem={<Screen.BackButton />}
        title={program.title}
        rightItem={
          <Screen.NavButton
            visual="Settings"
            onPress={() => navigation.navigate('HealthProgramSettingsModal', { programSlug })}
          />
        }
      />
      <View style={{ flex: 1 }}>
        <Screen.ScrollView scrollRef={scrollView} contentContainerStyle={styles.content}>
          <Screen.Title
            title={program.title}
            subtitle={t('healthProgram:spaceHome.section.program.day', {
              day: task?.day ?? tasks.length,
              dayCount: tasks.length,
            })}
          />
          <View style={styles.path} onLayout={({ nativeEvent }) => setPathTop(nativeEvent.layout.y)}>
            <HealthProgramProgressPath
              scaleToFit
              program={program}
              pathProperties={shape}
              focusedItem={focusedItem}
              areStatusesLoading={getProgramStatus(program) === 'program-in-preparation'}
              renderText={(place, tileSize) => (
                <PlaceCaption
                  name={nameOf(place)}
                  tileSize={tileSize}
                  isBeside={shape === verticalSineWavePathProperties}
                  isDarkTheme={theme?.isDarkTheme}
                />
              )}
              onTaskPressed={(task) => navigation.navigate(...toTask(program, task))}
              openingOf={openingOf}
            />
          </View>
        </Screen.ScrollView>
        <MaskedBackground program={program} topRange={[0, 0.02]} bottomRange={[0.94, 1]} />
      </View>
      {coach && conversation && (
        <Screen.FixedContent>
          <Screen.Wrapper>
            <ContactCoachSection
              program={program}
              coach={coach}
              onOpen={() =>
                navigation.navigate('MedicalConversation', { medicalConversationId: conversation.id })
              }
            />
          </Screen.Wrapper>
        </Screen.FixedContent>
      )}
      {hasJustEnrolled && <ConfettiLayer />}
    </HealthProgramScreenContainer>
  )
}

const styles = StyleSheet.create({
  // Clear of where the page fades out at both ends.
  content: { paddingTop: 16, paddingBottom: 48 },
  path: { marginTop: 16 },
})
