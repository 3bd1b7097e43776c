import { BaseText, Button, Emoji, HStack, Screen, VStack } from '@/design-system'
import { useT } from '../typed'
import { useJoining } from './context'
import { BERRIES_BY_COLLEAGUE } from './invitation/invitation'
import { StaticInviteHeader } from './StaticInviteHeader'

export default function InviteScreen() {
  const t = useT()
  const { goOn } = useJoining()
  const title = t('walkingChallenge:inviteScreen.title')
  return (
    <Screen.Container>
      <Screen.Gradient variant="purple-to-pink-header" />
      <Screen.Nav title={title} leftItem={<Screen.BackButton />} />
      <Screen.ScrollView>
        <StaticInviteHeader />
        <Screen.Title centered title={title} subtitle={t('walkingChallenge:inviteScreen.subtitle')} />
      </Screen.ScrollView>
      <Screen.FixedActionArea>
        <VStack gap="$px12">
          <Button size="lg" onPress={() => goOn('WalkingChallengeInviteScreen', 'invite')}>
            {t('walkingChallenge:inviteScreen.cta')}
          </Button>
          <Button size="lg" variant="secondary" onPress={() => goOn('WalkingChallengeInviteScreen')}>
            {t('walkingChallenge:inviteScreen.skip')}
          </Button>
          <HStack gap="$px4" sx={{ alignItems: 'center', justifyContent: 'center' }}>
            <Emoji visual="🫐" size={16} />
            <BaseText size="size14" color="grey700" sx={{ flexShrink: 1 }}>
              <BaseText size="size14" weight="medium" color="$indigo700">
                {BERRIES_BY_COLLEAGUE}
              </BaseText>{' '}
              {t('walkingChallenge:inviteScreen.amountByInvitedColleague')}
            </BaseText>
          </HStack>
        </VStack>
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}
