/*
 * Lets the member pick one of their avatars and saves it. `AvatarChooser` waits for the catalogue,
 * the purchases and the player, then gives the owned avatars to `Choice`, which remembers the pick
 * on the device only. The button hands its code back to `choose`, and `onChosen` runs once the
 * server has accepted it.
 */
import { useState, type ReactNode } from 'react'
import { useGamificationAvatars, type GamificationAvatar } from '@/api-sdk/content/gamification'
import { useGetPlayerQuery, useListPurchasesQuery, useSetPlayerMutation } from '@/api-sdk/fr/gamification'
import { Button, Screen, Text, VStack } from '@/design-system'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { useT } from '../typed'
import { AvatarRow } from './AvatarRow'
import { ownedAvatars } from './ownedAvatars'
import { useSendOrTell } from './useSendOrTell'

interface Props {
  /** The server has the member's choice. */
  onChosen(): void
  /** Below the avatars. */
  children?: ReactNode
}

/** What a page holds below its bar, where the member chooses among their own avatars. */
export function AvatarChooser({ onChosen, children }: Props) {
  const t = useT()
  const avatars = useGamificationAvatars({})
  const purchases = useListPurchasesQuery()
  const player = useGetPlayerQuery()
  const { mutateAsync: wear } = useSetPlayerMutation()
  const { send, isSending } = useSendOrTell(t('walkingChallenge:avatar.failed'))

  // Only missing data holds the page back: all three answers are needed to tell which avatars are
  // owned.
  if (!avatars.data || !purchases.data || !player.data)
    return (
      <Screen.ScrollView>
        <Screen.Wrapper>
          <PendingSection queries={[avatars, purchases, player]} />
        </Screen.Wrapper>
      </Screen.ScrollView>
    )

  // Also the key of `Choice`: when it changes, `Choice` starts afresh and forgets what was picked
  // before.
  const worn = player.data.characterId
  const choose = (code: string | undefined) =>
    send(async () => {
      // The avatar already worn, or no code at all, needs no request, yet still counts as chosen.
      // If `wear` fails, the error leaves this function before `onChosen`, so the page isn't left
      // as if the choice were saved.
      if (code && code !== worn) await wear({ characterId: code })
      onChosen()
    })
  return (
    // Another avatar that was bought and put on meanwhile comes first.
    <Choice
      key={worn}
      avatars={ownedAvatars(avatars.data, purchases.data, player.data)}
      isSending={isSending}
      onChoose={choose}
    >
      {children}
    </Choice>
  )
}

interface ChoiceProps extends Pick<Props, 'children'> {
  avatars: readonly GamificationAvatar[]
  isSending: boolean
  /** Without a code there was nothing to choose from. */
  onChoose(code: string | undefined): void
}

function Choice({ avatars, isSending, onChoose, children }: ChoiceProps) {
  const t = useT()
  // The code is kept rather than the avatar, so a renewed list is searched again and `chosen` is
  // one of its own objects.
  const [code, setCode] = useState<string>()
  // Before a first pick, or when the picked code is no longer in the list, the first avatar stands
  // in. An empty list leaves `chosen` undefined: the row and the description go, and the button
  // only continues.
  const chosen = avatars.find((avatar) => avatar.code === code) ?? avatars[0]
  return (
    <>
      <Screen.ScrollView>
        <Screen.Title centered title={t('walkingChallenge:avatar.title')} />
        {chosen && (
          <>
            <AvatarRow
              label={t('walkingChallenge:avatar.title')}
              avatars={avatars}
              chosen={chosen}
              onChoose={(avatar) => setCode(avatar.code)}
            />
            <VStack gap="$px4" sx={{ alignItems: 'center', padding: '$px16' }}>
              <Text size="size18" weight="medium">
                {chosen.name}
              </Text>
              <Text color="grey800" textAlign="center">
                {chosen.description}
              </Text>
            </VStack>
          </>
        )}
        {children}
      </Screen.ScrollView>
      <Screen.FixedActionArea>
        <Button size="lg" progress={isSending} onPress={() => onChoose(chosen?.code)}>
          {t(chosen ? 'walkingChallenge:avatar.choose' : 'walkingChallenge:common.continue')}
        </Button>
      </Screen.FixedActionArea>
    </>
  )
}
