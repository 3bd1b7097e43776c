import { StyleSheet, useWindowDimensions } from 'react-native'
import { useWalkCollectiveChallenge, type WalkCollectiveChallenge } from '@/api-sdk/content/gamification'
import { Button, HeadingNext, isSmallScreen, ListItem, Screen, Spacer } from '@/design-system'
import { storage } from '@/foundation/storage'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { RoundedView } from '@/shared/common-mobile/screens/RoundedView'
import { DatoImage } from '@/shared/health-content/DatoImage'
import { useT, type WalkScreen } from '../typed'
import { WALK_HAS_SEEN_COLLECTIVE_CHALLENGE_INTRO_KEY } from './seenIntro'
import { useCollectiveChallengeState } from './useCollectiveChallengeProgress'
import { useCompanyName } from './useCompanyName'

type Props = WalkScreen<'WalkCollectiveChallengeIntroScreen'>

export default function WalkCollectiveChallengeIntroScreen({ navigation, route }: Props) {
  const { query, state } = useCollectiveChallengeState()
  // The path is that of the member's own company, so a link to another one leads nowhere.
  const asked = route.params?.challengeCode || state?.challengeCode
  const code = state?.challengeCode === asked ? asked : undefined
  const content = useWalkCollectiveChallenge({ code })
  if (!code || !content.data) return <PendingPage queries={code ? [query, content] : [query]} mayBeGone />

  function goOn(challengeCode: string) {
    storage.setString(WALK_HAS_SEEN_COLLECTIVE_CHALLENGE_INTRO_KEY(challengeCode), 'true')
    navigation.replace('WalkCollectiveChallengeProgressScreen')
  }
  return <Introduction challenge={content.data} onContinue={() => goOn(code)} />
}

interface IntroductionProps {
  challenge: WalkCollectiveChallenge
  onContinue(): void
}

function Introduction({ challenge, onContinue }: IntroductionProps) {
  const t = useT()
  const { width } = useWindowDimensions()
  const accountName = useCompanyName()
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav leftItem={<Screen.BackButton />} style={styles.overPicture} />
      <Screen.ScrollView>
        <RoundedView roundedHeight={16} direction="top" maskColor="white">
          <DatoImage image={challenge.introImage} width={width} height={isSmallScreen ? 250 : undefined} />
        </RoundedView>
        <Spacer size="$px16" />
        <Screen.Wrapper>
          <HeadingNext level="h1" size="md">
            {challenge.introPunchline}
          </HeadingNext>
          <Spacer size="$px8" />
          <ListItem
            title={challenge.introDiscover}
            subtitle={t('walkingChallenge:collectiveChallenge.intro.discover.subtitle', { accountName })}
            decorProps={{ type: 'icon', visual: 'Map', variant: 'grey600' }}
          />
          <ListItem
            title={t('walkingChallenge:collectiveChallenge.intro.reward.title')}
            subtitle={t('walkingChallenge:collectiveChallenge.intro.reward.subtitle')}
            decorProps={{ type: 'icon', visual: 'Gift', variant: 'grey600' }}
          />
          <ListItem
            title={t('walkingChallenge:collectiveChallenge.intro.team.title')}
            subtitle={t('walkingChallenge:collectiveChallenge.intro.team.subtitle')}
            decorProps={{ type: 'icon', visual: 'People', variant: 'grey600' }}
          />
        </Screen.Wrapper>
      </Screen.ScrollView>
      <Screen.FixedActionArea>
        <Button size="lg" onPress={onContinue}>
          {t('walkingChallenge:common.continue')}
        </Button>
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}

const styles = StyleSheet.create({
  overPicture: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
})
