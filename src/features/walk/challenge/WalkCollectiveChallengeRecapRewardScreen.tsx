import { BaseText, Button, Emoji, HeadingNext, Screen, Spacer, VStack } from '@/design-system'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { numberWithSpaces } from '../numbers'
import { useT, type WalkScreen } from '../typed'
import { getBerriesOfAccount } from './steps'
import { useCollectiveChallengeProgress } from './useCollectiveChallengeProgress'
import { useCompanyName } from './useCompanyName'

type Props = WalkScreen<'WalkCollectiveChallengeRecapRewardScreen'>

/** The berries that all players of the company have won. */
export default function WalkCollectiveChallengeRecapRewardScreen({ navigation }: Props) {
  const t = useT()
  const accountName = useCompanyName()
  const { progress, queries } = useCollectiveChallengeProgress()
  if (!progress) return <PendingPage queries={queries} mayBeGone />
  const berries = getBerriesOfAccount(progress.steps, progress.playersCount)

  /** The challenge is over: nothing of it stays below the walker's daily page. */
  function leave() {
    navigation.popToTop()
    navigation.navigate('WalkingChallengeStepsScreen')
  }
  function useBerries() {
    leave()
    navigation.navigate('WalkingChallengeExchangeScreen')
  }

  return (
    <Screen.Container>
      <Screen.Gradient variant="purple-to-pink-header" />
      <Screen.Nav leftItem={<Screen.BackButton />} progress={1} />
      <Screen.ScrollView>
        <Screen.Wrapper>
          <VStack sx={{ alignItems: 'center', paddingVertical: '$px40' }}>
            <Emoji visual="🫐" size="size98" />
            <Spacer size="$px16" />
            <HeadingNext level="h1" size="md" align="center">
              {berries > 0
                ? t('walkingChallenge:collectiveChallenge.recap.reward.title', {
                    accountName,
                    berries: numberWithSpaces(berries),
                  })
                : t('walkingChallenge:collectiveChallenge.recap.reward.titleWithoutBerries', { accountName })}
            </HeadingNext>
            {berries > 0 && (
              <>
                <Spacer size="$px8" />
                <BaseText size="$text200" align="center">
                  {t('walkingChallenge:collectiveChallenge.recap.reward.subtitle')}
                </BaseText>
                <Spacer size="$px16" />
                <BaseText size="$text400" align="center">
                  {t('walkingChallenge:collectiveChallenge.recap.reward.subtitle2')}
                </BaseText>
              </>
            )}
          </VStack>
        </Screen.Wrapper>
      </Screen.ScrollView>
      <Screen.FixedActionArea noShadow>
        <Button size="lg" variant="secondary" onPress={useBerries}>
          {t('walkingChallenge:collectiveChallenge.recap.reward.useBerries')}
        </Button>
        <Spacer size="$px12" />
        <Button size="lg" onPress={leave}>
          {t('walkingChallenge:common.continue')}
        </Button>
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}
