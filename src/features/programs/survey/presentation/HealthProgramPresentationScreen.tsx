import { useNavigation } from '@react-navigation/native'
import type { Navigation } from '@/shared/common-mobile/app/feature'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { hasSurveyIntroInTheme } from '../../frame/theme'
import type { FullHealthProgram } from '../../program/HealthProgram'
import { useProgramTracking } from '../../tracking/useProgramTracking'
import { useTrackProgramView } from '../../tracking/useTrackProgramView'
import type { ProgramRoutes } from '../../typed'
import { useSurvey } from '../context'
import { toItem } from '../programSteps'
import { useEndOfSurvey } from '../useEndOfSurvey'
import { useSurveyPage } from '../useSurveyPage'
import { HealthProgramPresentationView } from './HealthProgramPresentationView'
import { HealthProgramSurveyIntroView } from './HealthProgramSurveyIntroView'
import { StartSurveyButton } from './StartSurveyButton'

interface Props {
  /** Also that of a question whose survey was never begun. */
  route: { params: ProgramRoutes['HealthProgramPresentation'] }
}

export default function HealthProgramPresentationScreen({ route }: Props) {
  const { program, queries } = useSurveyPage(route.params)
  if (!program) return <PendingPage queries={queries} mayBeGone />
  return <HealthProgramPresentationScreenWithProgram program={program} />
}

function HealthProgramPresentationScreenWithProgram({ program }: { program: FullHealthProgram }) {
  const navigation = useNavigation<Navigation<ProgramRoutes>>()
  const { setWay } = useSurvey()
  const { submit, findWayBack } = useEndOfSurvey(program)
  const { trackProgramEvent } = useProgramTracking(program)
  const { slug: programSlug, presentation, theme } = program

  useTrackProgramView(program, 'HealthProgramPresentationScreen')

  async function startSurvey() {
    const wayBack = await findWayBack()
    if (wayBack) return navigation.dispatch(wayBack)
    trackProgramEvent({ name: 'health_program_diagnosis_survey_started' })
    setWay([])
    const [first] = program.surveyItems
    navigation.dispatch(first ? toItem(program, first) : await submit({}))
  }

  const view = {
    program,
    onStartSurvey: startSurvey,
    renderStartSurveyButton: ({ onPress }: { onPress(): void }) => (
      <StartSurveyButton
        program={program}
        openConsentSheet={(params) => navigation.navigate('HealthServicesConsentModal', params)}
        onPress={onPress}
      />
    ),
  }
  if (hasSurveyIntroInTheme(theme)) return <HealthProgramSurveyIntroView {...view} />
  return (
    <HealthProgramPresentationView
      {...view}
      presentation={presentation}
      onPlayVideo={() => navigation.navigate('HealthProgramVideo', { programSlug })}
    />
  )
}
