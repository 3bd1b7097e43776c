/*
 * Gives `AvatarChooser` a page of its own, with a link below the avatars to the exchange, opened
 * at its avatar category.
 */
import { A, Box, Screen } from '@/design-system'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { useT, type WalkScreen } from '../typed'
import { AvatarChooser } from './AvatarChooser'

export default function WalkingChallengeAvatarScreen({
  navigation,
}: WalkScreen<'WalkingChallengeAvatarScreen'>) {
  const t = useT()
  // Runs when the choice is saved or was worn already. After a refusal the page stays open for
  // another try.
  const close = useCloseScreen()
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={t('walkingChallenge:avatar.title')} leftItem={<Screen.BackButton />} />
      <AvatarChooser onChosen={close}>
        <Box sx={{ alignItems: 'center' }}>
          <A onPress={() => navigation.navigate('WalkingChallengeExchangeScreen', { category: 'avatar' })}>
            {t('walkingChallenge:avatar.exchange')}
          </A>
        </Box>
      </AvatarChooser>
    </Screen.Container>
  )
}
