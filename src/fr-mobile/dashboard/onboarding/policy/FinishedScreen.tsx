import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { useCapabilitiesQuery } from '@/api-sdk/fr/profile/capabilities'
import { useCurrentUser } from '@/api-sdk/fr/profile/user'
import { IntroductionPage } from '@/features/onboarding/IntroductionPage'
import { usePreventNavigatingBack } from '@/shared/common-mobile/navigation/usePreventNavigatingBack'
import { findJobToCome } from '../../../policy/jobToCome'
import { useT, type FrScreen } from '../../../typed'
import { useResumeState } from '../useResumeOnboardingStateQuery'

const TEXTS = 'onboarding:onboardingFinishedScreen'
const STAGES = ['insuranceSetup', 'healthPartner'] as const

export default function EmployeeOnboardingFinished({ navigation }: FrScreen<'EmployeeOnboardingFinished'>) {
  const t = useT()
  const user = useCurrentUser()
  const policy = useUserPolicyQuery(user.id).data
  // The gate, which comes next, decides by them.
  const capabilities = useCapabilitiesQuery(user.id, { refetchOnMount: 'always' })
  // An older cover may still be the current policy.
  const jobToCome = findJobToCome(useResumeState().userStates)
  usePreventNavigatingBack()

  const isActive = policy?.isActive && !jobToCome
  const date = (jobToCome ?? policy)?.startDate
  const title = policy && t(`${TEXTS}.${isActive ? 'title' : 'titleLater'}`, { date })
  return (
    <IntroductionPage
      level="h3"
      title={title ?? undefined}
      stages={STAGES.map((stage) => ({
        title: t(`${TEXTS}.${stage}.title`),
        duration: t(`${TEXTS}.${stage}.duration`),
        description: t(`${TEXTS}.${stage}.description`),
        isDone: stage === 'insuranceSetup',
      }))}
      cta={t(`${TEXTS}.cta`)}
      progress={capabilities.isFetching}
      onStart={() => navigation.navigate('Dashboard')}
    />
  )
}
