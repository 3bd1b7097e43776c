/*
 * Shows the member's profile, or sends whoever hasn't started the walk to the splash screen. The
 * start date decides: without it the page is only a pending one, and the sections below can count
 * on having it. The parts of the page get their ways out as callbacks, so navigation stays here.
 */
import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { Screen, VStack } from '@/design-system'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { BadgesSection } from '../badges/BadgesSection'
import { logger } from '../logger'
import { useWalkStartDate } from '../progress/useWalkStartDate'
import { WalkActivitySection } from '../today/WalkActivitySection'
import type { WalkScreen } from '../typed'
import { CrownCard } from './CrownCard'
import { PlayerIdentity } from './PlayerIdentity'

export default function PlayerProfileScreen({ navigation }: WalkScreen<'PlayerProfileScreen'>) {
  const { startDate, player } = useWalkStartDate()
  // A missing date means nothing until the player is loaded. Without the first condition every
  // member would be sent away while the page loads.
  const hasNotStarted = player.data !== undefined && !startDate

  // Covered by another screen, it would replace that one.
  useFocusEffect(
    useCallback(() => {
      if (!hasNotStarted) return
      logger.info('Redirecting to walking challenge splash screen from profile screen')
      // Replaces rather than adds, so going back doesn't return to a profile that would redirect
      // again.
      navigation.replace('WalkingChallengeSplashScreen')
    }, [hasNotStarted, navigation]),
  )

  function openCrown() {
    // The order matters: the leaderboard goes beneath the sheet, so closing the sheet leaves the
    // member there.
    navigation.navigate('WalkingChallengeLeaderboardScreen')
    navigation.navigate('WalkingChallengeTopInviterModal')
  }

  if (!startDate) return <PendingPage queries={[player]} />
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        leftItem={<Screen.BackButton />}
        rightItem={
          <Screen.NavButton visual="Settings" onPress={() => navigation.navigate('PlayerSettingScreen')} />
        }
      />
      <Screen.ScrollView>
        <Screen.Wrapper>
          <PlayerIdentity onChangeAvatar={() => navigation.navigate('WalkingChallengeAvatarScreen')} />
          <VStack gap="$px24">
            <CrownCard onPress={openCrown} />
            <WalkActivitySection startDate={startDate} />
            <BadgesSection />
          </VStack>
        </Screen.Wrapper>
      </Screen.ScrollView>
    </Screen.Container>
  )
}
