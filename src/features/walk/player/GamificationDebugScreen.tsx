/*
 * Puts the player, their berries and their achievements on one page, and lets testers add to them.
 * Each figure comes from its own query and appears when that query has answered, so the page
 * itself never waits. The two forms send through `useSendOrTell`, each with its own words for a
 * failure. Adding steps is offered in development in a browser only, since it talks to a local
 * server.
 */
import { useState } from 'react'
import { Platform } from 'react-native'
import { listedSoFar } from '@/api-sdk/core'
import {
  useDeclareAchievementMutation,
  useGetPlayerQuery,
  useGetPointsQuery,
  useListAchievementsQuery,
} from '@/api-sdk/fr/gamification'
import { Button, HStack, Screen, showToast, TextInput } from '@/design-system'
import { localOrigin } from '@/platform/settings'
import { DebugLine, DebugSection } from './DebugSection'
import { useSendOrTell } from './useSendOrTell'

/** Shows testers who they are in the game and what they have earned. The player's token is a secret, so it isn't here. */
export default function GamificationDebugScreen() {
  // Just the data is read from these queries: while one loads or after it has failed, its label
  // stands there without a value.
  const player = useGetPlayerQuery().data
  // The same query with and without the filter gives two counts, and the page shows them one below
  // the other.
  const collected = useGetPointsQuery({ onlyCollected: true }).data?.count
  const all = useGetPointsQuery().data?.count
  const achievements = listedSoFar(useListAchievementsQuery().data)
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title="Gamification" leftItem={<Screen.BackButton />} />
      <Screen.KeyboardAwareScrollView>
        <Screen.Wrapper>
          <DebugSection title="Player">
            <DebugLine label="Id" value={player?.id} />
            <DebugLine label="Character" value={player?.characterId} />
            <DebugLine label="Referral code" value={player?.referralCode} />
          </DebugSection>
          <DebugSection title="Berries">
            <DebugLine label="Collected" value={collected} />
            <DebugLine label="All" value={all} />
          </DebugSection>
          <DebugSection title="Achievements">
            {achievements.map(({ definition: { code }, similarCount }) => (
              <DebugLine key={code} label={code} value={similarCount} />
            ))}
            <DeclareAchievement />
          </DebugSection>
          {__DEV__ && Platform.OS === 'web' && <AddSteps />}
        </Screen.Wrapper>
      </Screen.KeyboardAwareScrollView>
    </Screen.Container>
  )
}

/**
 * Keeps its own text field, so typing doesn't render the rest of the page again.
 */
function DeclareAchievement() {
  const [code, setCode] = useState('')
  const { mutateAsync: declare } = useDeclareAchievementMutation()
  const { send, isSending } = useSendOrTell('The server has refused')
  return (
    <>
      <TextInput label="Code" value={code} onChange={setCode} autoCapitalize="none" autoCorrect={false} />
      <Button
        disabled={!code.trim()}
        progress={isSending}
        onPress={() =>
          send(async () => {
            // Trimmed here as in the button's condition: spaces alone can't be sent, and those
            // around a pasted code don't reach the server.
            await declare({ code: code.trim() })
            // Comes after the wait, so a refused code stays in the field to be corrected.
            setCode('')
            showToast({ message: 'Declared' })
          })
        }
      >
        Declare
      </Button>
    </>
  )
}

/** On the phone that the browser plays. */
function AddSteps() {
  const { send } = useSendOrTell('The local server has refused')
  const add = (steps: number) =>
    send(async () => {
      const headers = { 'Content-Type': 'application/json' }
      const body = JSON.stringify({ steps })
      const answer = await fetch(`${localOrigin}/local/phone/steps`, { method: 'POST', headers, body })
      // `fetch` rejects when no answer comes, but not for a status such as 404 or 500. Without
      // this throw a refusal would be announced as steps added.
      if (!answer.ok) throw new Error(`Steps were refused with status ${answer.status}`)
      showToast({ message: `${steps} steps added` })
    })
  return (
    <DebugSection title="Steps">
      <HStack gap="$px8">
        {[100, 1000].map((steps) => (
          <Button key={steps} size="sm" variant="secondary" onPress={() => add(steps)}>
            {`Add ${steps}`}
          </Button>
        ))}
      </HStack>
    </DebugSection>
  )
}
