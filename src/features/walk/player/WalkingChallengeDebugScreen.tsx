/*
 * Shows the start date, the access to steps and the avatar's code, with one button to start or end
 * the walk and another to choose an avatar. The start date decides which of Init and Reset is
 * there, so the two are never on the page together and can share one `send` and its progress.
 */
import { Box, Button, Screen, type ButtonProps } from '@/design-system'
import { formatDate } from '@/foundation/dates'
import { useWalkStartDate } from '../progress/useWalkStartDate'
import { useStepsCountDataAccessStatus } from '../steps/useStepsCountDataAccessStatus'
import type { WalkScreen } from '../typed'
import { DebugLine, DebugSection } from './DebugSection'
import { useSendOrTell } from './useSendOrTell'

/** Shows testers the state of their walk, and starts or ends it. */
export default function WalkingChallengeDebugScreen({
  navigation,
}: WalkScreen<'WalkingChallengeDebugScreen'>) {
  // Both actions return promises that `send` follows. Init is wrapped in a function of its own, so
  // it is called without arguments.
  const { startDate, player, initStartDateAsync, resetStartDateAsync } = useWalkStartDate()
  // Only displayed: starting and ending the walk don't depend on it here.
  const access = useStepsCountDataAccessStatus()
  const { send, isSending } = useSendOrTell('The server has refused')
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title="Walking challenge" leftItem={<Screen.BackButton />} />
      <Screen.ScrollView>
        <Screen.Wrapper>
          <DebugSection title="Reference">
            <DebugLine label="Start date" value={startDate && formatDate(startDate, 'yyyy-mm-dd')} />
            {startDate ? (
              <SmallButton
                variant="danger-secondary"
                progress={isSending}
                onPress={() => send(resetStartDateAsync)}
              >
                Reset
              </SmallButton>
            ) : (
              <SmallButton progress={isSending} onPress={() => send(() => initStartDateAsync())}>
                Init
              </SmallButton>
            )}
          </DebugSection>
          <DebugSection title="Local">
            <DebugLine label="Access" value={access} />
          </DebugSection>
          <DebugSection title="Player">
            <DebugLine label="Character" value={player.data?.characterId} />
            <SmallButton onPress={() => navigation.navigate('WalkingChallengeAvatarScreen')}>
              Select
            </SmallButton>
          </DebugSection>
        </Screen.Wrapper>
      </Screen.ScrollView>
    </Screen.Container>
  )
}

/**
 * The given props are spread last and win over the defaults: Reset turns `secondary` into
 * `danger-secondary` and keeps the size.
 */
const SmallButton = (props: ButtonProps) => (
  <Box sx={{ alignItems: 'flex-end' }}>
    <Button size="xs" variant="secondary" {...props} />
  </Box>
)
