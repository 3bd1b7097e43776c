import { useState } from 'react'
import { useGamificationAchievements } from '@/api-sdk/content/gamification'
import { useGetWalkStreaksQuery } from '@/api-sdk/fr/walk'
import { BaseText, ButtonNext, Emoji, HStack, Screen, VStack } from '@/design-system'
import { numberWithSpaces } from '../numbers'
import { useNewAchievements } from '../progress/newAchievements'
import { getStreakData } from '../progress/streak'
import { useT, type WalkScreen } from '../typed'
import { getBriskWalkResult } from './briskResult'
import { parseBriskInfo } from './briskWalks'
import { RiveBriskWalkResult } from './RiveBriskWalkResult'
import { WalkHealthBenefits } from './WalkHealthBenefits'

type Props = WalkScreen<'WalkingChallengeBriskResultScreen'>

export default function WalkingChallengeBriskResultScreen({ navigation, route }: Props) {
  const t = useT()
  const { briskType, steps } = route.params
  const { brisk } = parseBriskInfo(undefined, briskType)
  const achievements = useGamificationAchievements({}).data
  const streaks = useGetWalkStreaksQuery()
  const [chance] = useState(Math.random)
  const result = getBriskWalkResult({ brisk, steps, achievements, chance })
  // A day has one walk. When another phone's was there first, this one earns nothing.
  const berries = useNewAchievements().achievements.find(
    ({ datoAchievement }) => datoAchievement.code === result.datoAchievement?.code,
  )?.datoAchievement.points

  function goOn() {
    const streak = streaks.data && getStreakData(streaks.data)
    if (result.succeeded && streak?.done)
      navigation.replace('WalkingChallengeStreakScreen', { streak: streak.length })
    else navigation.popTo('WalkingChallengeStepsScreen')
  }

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={t(result.title)} />
      <Screen.ScrollView>
        <VStack gap="$px24" sx={{ paddingBottom: '$px24' }}>
          <RiveBriskWalkResult score={result.score} />
          <Screen.Title
            centered
            noMarginBottom
            title={t(result.title)}
            subtitle={t(result.subtitle, {
              steps: numberWithSpaces(steps),
              goal: numberWithSpaces(brisk.milestones[0]?.steps ?? 0),
            })}
          />
          {berries !== undefined && (
            <HStack gap="$px8" sx={{ alignItems: 'center', justifyContent: 'center' }}>
              <Emoji visual="🫐" size={32} />
              <BaseText size="size18" weight="medium" color="$indigo700">
                {t('walkingChallenge:common.berries', { count: berries })}
              </BaseText>
            </HStack>
          )}
          <VStack gap="$px12">
            <BaseText role="heading" aria-level={2} weight="medium" align="center">
              {t('walkingChallenge:brisk.result.facts.title')}
            </BaseText>
            <WalkHealthBenefits />
          </VStack>
        </VStack>
      </Screen.ScrollView>
      <Screen.FixedActionArea>
        {/* The streak is being read again, now that today's walk counts in it. */}
        <ButtonNext size="lg" progress={result.succeeded && streaks.isFetching} onPress={goOn}>
          {t('walkingChallenge:common.continue')}
        </ButtonNext>
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}
