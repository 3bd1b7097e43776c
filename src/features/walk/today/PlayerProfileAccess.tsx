import { PressArea, shadows } from '@/design-system'
import { AvatarThumbnail } from '../rewards/avatars/AvatarThumbnail'
import { useOwnAvatar } from '../rewards/avatars/useAvatar'
import { useT, type WalkNavigate } from '../typed'

interface Props {
  disabled?: boolean
  open: WalkNavigate
}

/** The member's avatar, which leads to their own page in the walk. */
export function PlayerProfileAccess({ disabled, open }: Props) {
  const t = useT()
  const avatar = useOwnAvatar()
  return (
    <PressArea
      disabled={disabled}
      aria-label={t('walkingChallenge:stepsScreen.myProfile')}
      onPress={() => open('PlayerProfileScreen')}
      sx={{ borderWidth: 1, borderColor: 'grey100', borderRadius: '$px16', backgroundColor: 'white' }}
      style={shadows.sm}
    >
      <AvatarThumbnail datoAvatar={avatar} />
    </PressArea>
  )
}
