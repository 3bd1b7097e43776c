import { useState } from 'react'
import { useGetPlayerQuery } from '@/api-sdk/fr/gamification'
import { Action, BaseText, Box, Button, Card, Screen, showToast, VStack } from '@/design-system'
import { copyText } from '@/platform/clipboard'
import { Image } from '@/platform/Image'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useT } from '../../typed'
import { BERRIES_BY_COLLEAGUE } from './invitation'
import { useWalkingChallengeInvite } from './useWalkingChallengeInvite'

interface Props {
  onDone(): void
}

/** The page that brings a colleague: by a code to scan, or by a link to send. */
export function GuidedInvitation({ onDone }: Props) {
  const player = useGetPlayerQuery()
  // Before that, the link would lack the member's code.
  if (!player.data) return <PendingPage queries={[player]} />
  return <Invitation onDone={onDone} />
}

function Invitation({ onDone }: Props) {
  const t = useT()
  const { invitationURL, invitationQRCodeURL, invite } = useWalkingChallengeInvite()
  const title = t('walkingChallenge:guidedInvite.title')

  const copy = () =>
    copyText(invitationURL).then(
      () => showToast({ message: t('walkingChallenge:guidedInvite.copied') }),
      (error) => tellFailure(error, t('walkingChallenge:guidedInvite.copyingFailed')),
    )
  return (
    <Screen.Container>
      <Screen.Gradient variant="purple-to-pink-header" />
      <Screen.Nav title={title} leftItem={<Screen.BackButton />} />
      <Screen.ScrollView>
        <Screen.Title
          title={title}
          subtitle={t('walkingChallenge:guidedInvite.subtitle', { berries: BERRIES_BY_COLLEAGUE })}
        />
        <VStack gap="$px16" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
          <Code address={invitationQRCodeURL} />
          <Action
            title={t('walkingChallenge:guidedInvite.link')}
            subtitle={invitationURL.replace('https://', '')}
            optionProps={{
              type: 'text',
              text: t('walkingChallenge:guidedInvite.copy'),
              color: 'action700',
            }}
            onPress={copy}
          />
        </VStack>
      </Screen.ScrollView>
      <Screen.FixedActionArea>
        <VStack gap="$px12">
          <Button size="lg" onPress={invite}>
            {t('walkingChallenge:guidedInvite.share')}
          </Button>
          <Button size="lg" variant="secondary" onPress={onDone}>
            {t('walkingChallenge:guidedInvite.done')}
          </Button>
        </VStack>
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}

const CODE_SIZE = 200

function Code({ address }: { address: string }) {
  const t = useT()
  const [hasFailed, setHasFailed] = useState(false)
  return (
    <Card>
      <VStack gap="$px12" sx={{ alignItems: 'center' }}>
        {!hasFailed && (
          <Box sx={{ width: CODE_SIZE, height: CODE_SIZE }}>
            <Image
              source={address}
              accessibilityLabel={t('walkingChallenge:guidedInvite.code')}
              contentFit="contain"
              style={{ width: CODE_SIZE, height: CODE_SIZE }}
              onError={() => setHasFailed(true)}
            />
          </Box>
        )}
        <BaseText size="size14" color="grey700" align="center">
          {t(hasFailed ? 'walkingChallenge:guidedInvite.noCode' : 'walkingChallenge:guidedInvite.scan')}
        </BaseText>
      </VStack>
    </Card>
  )
}
