import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { useCapabilitiesQuery } from '@/api-sdk/fr/profile/capabilities'
import { useCurrentUser } from '@/api-sdk/fr/profile/user'
import type { UserState } from '@/api-sdk/fr/records/user'
import { Alert, Box } from '@/design-system'
import { IntroductionPage } from '@/features/onboarding/IntroductionPage'
import { useUpdateUserLang } from '@/shared/common-mobile/language/useUpdateUserLang'
import { usePreventNavigatingBack } from '@/shared/common-mobile/navigation/usePreventNavigatingBack'
import { OtherCase } from '@/shared/common-mobile/screens/OtherCase'
import { holderOf } from '../../../policy/enrollment'
import { isMember } from '../../../policy/isMember'
import { findJobToCome, findLaterCover } from '../../../policy/jobToCome'
import { useNonEndedNorCancelledBeneficiariesQuery } from '../../../pricing/household/useNonEndedNorCancelledBeneficiariesQuery'
import { useT, type FrScreen } from '../../../typed'
import { useLaterCoverMessage } from '../../family/adding/useLaterCoverMessage'
import { OwnContractNotice } from '../../leaving/termination/OwnContractNotice'
import { useResumeState } from '../useResumeOnboardingStateQuery'

const TEXTS = 'onboarding:onboardingFinishedScreen'
const STAGES = ['insuranceSetup', 'healthPartner'] as const

export default function EmployeeOnboardingFinished({ navigation }: FrScreen<'EmployeeOnboardingFinished'>) {
  const t = useT()
  const user = useCurrentUser()
  const policy = useUserPolicyQuery(user.id).data
  // The gate, which comes next, decides by them.
  const capabilities = useCapabilitiesQuery(user.id, { refetchOnMount: 'always' })
  const { userStates } = useResumeState()
  // An older cover may still be the current policy.
  const jobToCome = findJobToCome(userStates)
  const laterCover = findLaterCover(userStates)
  usePreventNavigatingBack()
  useUpdateUserLang(user)

  const isActive = policy?.isActive && !jobToCome
  const date = (jobToCome ?? policy)?.startDate
  const toCome = laterCover ? 'titleNext' : 'titleLater'
  const title = policy && t(`${TEXTS}.${isActive ? 'title' : toCome}`, { date })
  return (
    <IntroductionPage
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
    >
      <OwnContractNotice />
      {laterCover ? (
        <FamilyLeftBehind cover={laterCover} />
      ) : (
        <Box sx={{ alignItems: 'center' }}>
          <OtherCase
            question={t(`${TEXTS}.formerInsurer.question`)}
            answer={t(`${TEXTS}.formerInsurer.answer`)}
          />
        </Box>
      )}
    </IntroductionPage>
  )
}

/**
 * The relatives whom the member covers today stay on that cover, which may be about to end, until they are added to the
 * next.
 */
function FamilyLeftBehind({ cover }: { cover: UserState }) {
  const { id } = useCurrentUser()
  const message = useLaterCoverMessage(cover)
  const family = useNonEndedNorCancelledBeneficiariesQuery(id).data
  if (!family || family.length < 2 || !isMember(holderOf(family), id)) return null
  return <Alert variant="informative" description={message} />
}
