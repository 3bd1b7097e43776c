import { useEffect, useState } from 'react'
import { useGamificationAchievements } from '@/api-sdk/content/gamification'
import { Alert, Button, ButtonNext, ListItem, Screen, VStack } from '@/design-system'
import { useSendGuard } from '@/foundation/useSendGuard'
import { numberWithSpaces } from '../numbers'
import { pointsOf } from '../rewards/berries'
import { useHealthAuthorization } from '../steps/useHealthAuthorization'
import { usePedometerPermission } from '../steps/usePedometerPermission'
import { useAreStepsHidden } from '../today/useAreStepsHidden'
import { useT, type WalkScreen } from '../typed'
import { parseBriskInfo, type BriskWalk } from './briskWalks'
import { LateEndNotice } from './LateEndNotice'
import { StartCountdown } from './StartCountdown'
import { beginBriskWalk } from './startedWalk'
import { useBriskCompletionNotification } from './useBriskCompletionNotification'

type Props = WalkScreen<'WalkingChallengeBriskScreen'>

export default function WalkingChallengeBriskScreen({ navigation, route }: Props) {
  const { brisk } = parseBriskInfo(undefined, route.params.briskType)
  const { scheduleNotification, cancelNotification } = useBriskCompletionNotification(brisk.type)
  const [isCounting, setIsCounting] = useState(false)
  // Whoever is led elsewhere in these seconds doesn't begin a walk.
  useEffect(() => navigation.addListener('blur', () => setIsCounting(false)), [navigation])

  function begin() {
    beginBriskWalk(brisk.type)
    // That of a former walk would otherwise stay, with its own time.
    void cancelNotification().then(() => scheduleNotification(brisk.duration / 1000))
    navigation.replace('WalkingChallengeBriskProgressScreen', { briskType: brisk.type })
  }

  if (isCounting) return <StartCountdown onCancel={() => setIsCounting(false)} onEnded={begin} />
  return (
    <Goals
      brisk={brisk}
      onStart={() => setIsCounting(true)}
      onAskAccess={() => navigation.navigate('WalkingChallengeAuthorizationModal')}
    />
  )
}

interface GoalsProps {
  brisk: BriskWalk
  onStart(): void
  onAskAccess(): void
}

/** What the walk asks for and gives. Only the highest goal reached is rewarded. */
function Goals({ brisk, onStart, onAskAccess }: GoalsProps) {
  const t = useT()
  const achievements = useGamificationAchievements({}).data
  const { authorizationStatus } = useHealthAuthorization()
  const areStepsHidden = useAreStepsHidden()
  const { pedometerPermission, requestPedometerPermission } = usePedometerPermission()
  const { guard, isSending } = useSendGuard()

  // An iPhone's pedometer counts without the records too. It hasn't been asked for before the first walk, and the
  // phone never tells a refusal from days without steps.
  const isUncounted = areStepsHidden && !pedometerPermission?.granted
  const canOnlyFail = isUncounted && authorizationStatus !== 'granted_or_denied'

  const start = () =>
    guard(async () => {
      await requestPedometerPermission()
      onStart()
    })

  const title = t('walkingChallenge:brisk.startScreen.title', { duration: brisk.duration / 60_000 })
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={title} leftItem={<Screen.BackButton />} />
      <Screen.ScrollView>
        <Screen.Title title={title} subtitle={t('walkingChallenge:brisk.startScreen.subtitle')} />
        <VStack gap="$px16" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
          {isUncounted && (
            <Alert
              variant="warning"
              highContrast
              title={t('walkingChallenge:brisk.startScreen.noAccess.title')}
              description={t('walkingChallenge:brisk.startScreen.noAccess.description')}
            >
              <Button size="sm" onPress={onAskAccess}>
                {t('walkingChallenge:brisk.startScreen.noAccess.cta')}
              </Button>
            </Alert>
          )}
          {!canOnlyFail && <LateEndNotice />}
          <VStack>
            {brisk.milestones.map(({ steps, code }, index) => {
              const berries = pointsOf(code, achievements)
              return (
                <ListItem
                  key={code}
                  decorProps={{ type: 'emoji', visual: GOAL_EMOJI[index] }}
                  title={t('walkingChallenge:brisk.startScreen.goal', { steps: numberWithSpaces(steps) })}
                  subtitle={
                    berries === undefined
                      ? undefined
                      : t('walkingChallenge:common.berries', { count: berries })
                  }
                />
              )
            })}
          </VStack>
        </VStack>
      </Screen.ScrollView>
      {!canOnlyFail && (
        <Screen.FixedActionArea>
          <ButtonNext size="lg" progress={isSending} onPress={start}>
            {t('walkingChallenge:brisk.startScreen.start')}
          </ButtonNext>
        </Screen.FixedActionArea>
      )}
    </Screen.Container>
  )
}

const GOAL_EMOJI = ['1️⃣', '2️⃣', '3️⃣']
