import { useGetWalkEligibilityQuery } from '@/api-sdk/fr/walk'
import { showToast } from '@/design-system'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useWalkingChallengeContext } from '../context'
import { useWalkStartDate } from '../progress/useWalkStartDate'
import { usePreloadAvatars } from '../rewards/avatars/useAvatar'
import { useHealthAuthorization } from '../steps/useHealthAuthorization'
import { useT, type WalkScreen } from '../typed'
import { useJoining } from './context'
import { NewActivationXP } from './splash/NewActivationXP'
import { OldActivationXP } from './splash/OldActivationXP'
import { PrelaunchXP } from './splash/PrelaunchXP'

/** The front door of the challenge. */
export default function SplashScreen({ navigation }: WalkScreen<'WalkSplash'>) {
  const t = useT()
  const { trackEvent } = useTracking()
  const { isActivationV2Enabled } = useWalkingChallengeContext()
  const { referralCode } = useJoining()
  const eligibility = useGetWalkEligibilityQuery()
  const { player, startDate } = useWalkStartDate()
  const { authorizationStatus, isLoading } = useHealthAuthorization()
  usePreloadAvatars()

  if (!eligibility.data || !player.data || isLoading) return <PendingPage queries={[eligibility, player]} />

  const { canAccessJourney, canAccessPrelaunch, companyName, launchDay } = eligibility.data
  if (!canAccessJourney) {
    const joinWaitingList = () => {
      trackEvent({ name: 'button_clicked', properties: { name: 'walking_challenge_waiting_list' } })
      navigation.goBack()
      showToast({ message: t('walkingChallenge:splashScreen.waitingListRegistered') })
    }
    return (
      <PrelaunchXP
        companyName={companyName}
        launchDay={launchDay}
        onJoinWaitingList={canAccessPrelaunch ? undefined : joinWaitingList}
      />
    )
  }

  const Experience = isActivationV2Enabled ? NewActivationXP : OldActivationXP
  return (
    <Experience
      isAlreadyStarted={startDate !== undefined}
      referralCode={referralCode}
      shouldRequestAuthorization={authorizationStatus === 'unknown'}
    />
  )
}
