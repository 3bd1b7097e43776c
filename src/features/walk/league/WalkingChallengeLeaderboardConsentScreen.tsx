import { useSetWalkLeaderboardConsentMutation } from '@/api-sdk/fr/walk'
import { Button, Screen, Spacer, VStack } from '@/design-system'
import { useSendGuard } from '@/foundation/useSendGuard'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { StaticInviteHeader } from '../joining/StaticInviteHeader'
import { useT, type WalkScreen } from '../typed'
import { useLeaguePage } from './useLeaguePage'

type Props = WalkScreen<'WalkingChallengeLeaderboardConsentScreen'>

/** Nobody is shown to their colleagues before they have agreed. */
export default function WalkingChallengeLeaderboardConsentScreen({ navigation }: Props) {
  const t = useT()
  const { trackEvent } = useTracking()
  const { guard, isSending, failure } = useSendGuard()
  const agree = useSetWalkLeaderboardConsentMutation().mutateAsync
  const page = useLeaguePage('WalkingChallengeLeaderboardConsentScreen', navigation.replace)
  if (!page.isReady) return <PendingPage queries={page.queries} />

  // The league or its invitation takes this page's place once the player's record has the consent.
  const join = () =>
    guard(async () => {
      trackEvent({ name: 'button_clicked', properties: { name: 'walk_leaderboard_optin' } })
      await agree()
    })
  const leagueName = page.leaderboard?.leagueName
  return (
    <Screen.Container>
      <Screen.Gradient variant="purple-to-pink-header" />
      <Screen.Nav leftItem={<Screen.BackButton />} />
      <Screen.ScrollView>
        <StaticInviteHeader />
        <Spacer size="$px12" />
        <Screen.Title
          centered
          title={
            leagueName
              ? t('walkingChallenge:leaderboardConsent.titleWithLeagueName', { leagueName })
              : t('walkingChallenge:leaderboardConsent.title')
          }
          subtitle={t('walkingChallenge:leaderboardConsent.subtitle')}
        />
      </Screen.ScrollView>
      <Screen.FixedActionArea noShadow>
        <VStack gap="$px12">
          <SendFailure failure={failure}>{t('walkingChallenge:leaderboardConsent.failed')}</SendFailure>
          <Button size="lg" progress={isSending} onPress={join}>
            {t('walkingChallenge:leaderboardConsent.cta')}
          </Button>
        </VStack>
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}
