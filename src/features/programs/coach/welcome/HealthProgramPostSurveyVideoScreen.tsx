/*
 * Shows the welcome film chosen for the member, or goes straight on when the loaded programme
 * offers none. Both ways forward, the button and the effect, run the same `goOn`, which dispatches
 * what `afterWelcomeFilm` gives for the programme. The choice is worked out at each render from
 * the programme, the evaluators and the medical profile, and nothing is stored here.
 */
import { useEffect, useEffectEvent } from 'react'
import type { PostSurveyVideo } from '@/api-sdk/content/programJourney'
import { ButtonNext, Screen } from '@/design-system'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { PersonalizedText } from '../../cards/PersonalizedText'
import { useEvaluators } from '../../conditions/useEvaluators'
import { useMedicalProfile } from '../../conditions/useMedicalProfile'
import { HealthProgramScreenContainer } from '../../frame/HealthProgramScreenContainer'
import type { FullHealthProgram } from '../../program/HealthProgram'
import { useProgramPage } from '../../program/useProgramWithSlug'
import type { ProgramScreen } from '../../typed'
import { afterWelcomeFilm } from '../steps'
import { WelcomeFilm } from './WelcomeFilm'

type Props = ProgramScreen<'HealthProgramPostSurveyVideo'>

export default function HealthProgramPostSurveyVideoScreen({ navigation, route }: Props) {
  const { program, queries } = useProgramPage(route.params.programSlug)
  // Stands above the early return because hooks must run in the same order at every render. It
  // therefore has to accept a programme that isn't there yet.
  const film = useFilmFor(program)
  // False while the programme is still loading, so that waiting isn't taken for having no film.
  const isWithoutFilm = program !== undefined && !film

  function goOn() {
    // Does nothing once another page has the focus, so a late effect or a second press can't
    // navigate from behind it.
    if (program && navigation.isFocused()) navigation.dispatch(afterWelcomeFilm(program))
  }
  // Reads the latest programme and navigation when it runs, without being a dependency. The effect
  // thus runs again only when `isWithoutFilm` changes.
  const skip = useEffectEvent(goOn)
  useEffect(() => {
    if (isWithoutFilm) skip()
  }, [isWithoutFilm])

  if (!program) return <PendingPage queries={queries} mayBeGone />
  // With no film there is nothing to draw, as the effect above leads on.
  return film ? <Welcome program={program} film={film} onLeave={goOn} /> : null
}

/** The first one that is meant for this member. */
function useFilmFor(program: FullHealthProgram | undefined) {
  const evaluators = useEvaluators()
  const { member: user, traits = [] } = useMedicalProfile()
  const aliases = program?.conditionAliases
  // The order of the list decides. A film without a condition matches at once, so those after it
  // are not reached: of one whose condition fails, one without a condition and one whose condition
  // holds, the second is taken. Without a known member, only a film without a condition can match.
  return program?.postSurveyVideos.find(
    ({ condition }) =>
      !condition || (user && evaluators?.isConditionMet(condition, traits, { user, aliases })),
  )
}

interface WelcomeProps {
  program: FullHealthProgram
  film: PostSurveyVideo
  onLeave(): void
}

/** The film needn't be watched: the way on is there from the start. */
const Welcome = ({ program, film, onLeave }: WelcomeProps) => (
  <HealthProgramScreenContainer program={program} themeState="summary">
    <Screen.Nav leftItem={<Screen.BackButton />} />
    <Screen.ScrollView>
      {film.videoTitle && (
        <Screen.Title
          title={<PersonalizedText program={program}>{film.videoTitle}</PersonalizedText>}
          subtitle={
            film.videoSubtitle && <PersonalizedText program={program}>{film.videoSubtitle}</PersonalizedText>
          }
        />
      )}
      <Screen.Wrapper>
        <WelcomeFilm film={film} />
      </Screen.Wrapper>
    </Screen.ScrollView>
    <Screen.FixedActionArea noShadow backgroundColor="transparent">
      <ButtonNext size="lg" onPress={onLeave}>
        {film.buttonTitle}
      </ButtonNext>
    </Screen.FixedActionArea>
  </HealthProgramScreenContainer>
)
