import { IntroductionPage } from '@/features/onboarding/IntroductionPage'
import { useT, type FrScreen } from '../../typed'
import { getRoutesHistory } from './steps'
import { useResumeState } from './useResumeOnboardingStateQuery'

const TEXTS = 'onboarding:onboardingIntroductionScreen'
const STAGES = ['insuranceSetup', 'healthPartner'] as const

export default function IntroductionScreen({ navigation }: FrScreen<'EmployeeOnboardingIntroduction'>) {
  const t = useT()
  const resumeState = useResumeState()

  /** To the first step that isn't answered, with the others behind it. */
  const start = () => navigation.reset({ routes: getRoutesHistory(resumeState) })

  return (
    <IntroductionPage
      level="h3"
      title={t(`${TEXTS}.title`)}
      stages={STAGES.map((stage) => ({
        title: t(`${TEXTS}.${stage}.title`),
        duration: t(`${TEXTS}.${stage}.duration`),
        description: t(`${TEXTS}.${stage}.description`),
      }))}
      cta={t(`${TEXTS}.cta`)}
      onStart={start}
    />
  )
}
