import { useGetAchievementByCodeQuery } from '@/api-sdk/fr/gamification'
import { Box, Button, SelectOptionItem, showToast, Tag, VStack } from '@/design-system'
import { useSendGuard } from '@/foundation/useSendGuard'
import { useJoining } from '../joining/context'
import { WalkingChallengeBerriesCounter } from '../rewards/WalkingChallengeBerriesCounter'
import { usePedometerPermission } from '../steps/usePedometerPermission'
import { useAreStepsHidden } from '../today/useAreStepsHidden'
import { useT, type WalkScreen } from '../typed'
import { ActivationPage } from './ActivationPage'
import { CHALLENGE_CODE, CHALLENGE_STEPS_GOAL } from './firstChallenge'

/** One challenge to walk right away, and a look at those of the next days. */
export default function ChallengesScreen({ navigation }: WalkScreen<'WalkActivationChallengesScreen'>) {
  const t = useT()
  const { goOn } = useJoining()
  return (
    <ActivationPage
      rightItem={<WalkingChallengeBerriesCounter disabled open={navigation.navigate} />}
      emoji="🎯"
      title={t('walkingChallenge:activation.screen8.title')}
      subtitle={t('walkingChallenge:activation.screen8.subtitle')}
      foot={
        <Button variant="plain" onPress={() => goOn('WalkActivationChallengesScreen', 'later')}>
          {t('walkingChallenge:activation.screen8.discoverLater')}
        </Button>
      }
    >
      <VStack gap="$px8" sx={{ paddingHorizontal: '$px16', paddingTop: '$px16', paddingBottom: '$px24' }}>
        <FirstChallenge />
        <LockedChallenge name="challenge2" />
        <LockedChallenge name="challenge3" />
      </VStack>
    </ActivationPage>
  )
}

function FirstChallenge() {
  const t = useT()
  const { goOn, askForSteps } = useJoining()
  const areStepsHidden = useAreStepsHidden()
  const { requestPedometerPermission } = usePedometerPermission()
  const { guard } = useSendGuard()
  const isDone = Boolean(useGetAchievementByCodeQuery(CHALLENGE_CODE).data?.length)

  const start = () =>
    guard(async () => {
      await requestPedometerPermission()
      goOn('WalkActivationChallengesScreen')
    })
  return (
    <Box>
      <SelectOptionItem
        hideCaret
        decorProps={{ type: 'emoji', visual: '🩴', size: 'size32' }}
        title={t('walkingChallenge:activation.screen8.challenge1.title', { steps: CHALLENGE_STEPS_GOAL })}
        subtitle={t(`walkingChallenge:activation.screen8.challenge1.${isDone ? 'done' : 'subtitle'}`)}
        optionProps={isDone ? { type: 'icon', visual: 'Tick', color: 'positive700' } : undefined}
        // Without the phone's steps nobody could ever reach the goal.
        onPress={isDone ? undefined : () => (areStepsHidden ? askForSteps(start) : start())}
      />
      {!isDone && (
        <Box
          sx={{
            position: 'absolute',
            top: -18,
            left: 0,
            right: 0,
            alignItems: 'center',
            pointerEvents: 'none',
          }}
        >
          <Tag color="positive">{t('walkingChallenge:activation.screen8.todayOnly')}</Tag>
        </Box>
      )}
    </Box>
  )
}

function LockedChallenge({ name }: { name: 'challenge2' | 'challenge3' }) {
  const t = useT()
  const tell = () =>
    showToast({
      variant: 'negative',
      message: t('walkingChallenge:activation.screen8.locked'),
      duration: 3000,
    })
  return (
    <SelectOptionItem
      hideCaret
      decorProps={{ type: 'emoji', visual: '👟', size: 'size32' }}
      title={t(`walkingChallenge:activation.screen8.${name}.title`)}
      titleColor="grey700"
      subtitle={t(`walkingChallenge:activation.screen8.${name}.subtitle`)}
      optionProps={{ type: 'icon', visual: 'Lock', color: 'grey500' }}
      onPress={tell}
    />
  )
}
