import { Screen } from '@/design-system'
import { AvatarChooser } from '../player/AvatarChooser'
import { useT } from '../typed'
import { useJoining } from './context'

export default function JoiningAvatarScreen() {
  const t = useT()
  const { goOn } = useJoining()
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={t('walkingChallenge:avatar.title')} leftItem={<Screen.BackButton />} />
      <AvatarChooser onChosen={() => goOn('WalkJoiningAvatar')} />
    </Screen.Container>
  )
}
