import { BaseText, Box, Emoji, Loader, type Sx } from '@/design-system'
import { AppIconPicture } from '@/shared/common-mobile/app-icon/AppIconPicture'
import type { AppIconName } from '@/shared/common-mobile/app-icon/appIcons'
import { useT } from '../typed'

const SIDE = 200
const card: Sx = {
  width: SIDE,
  height: SIDE,
  alignItems: 'center',
  justifyContent: 'center',
  gap: '$px8',
  padding: '$px16',
  borderRadius: '$px24',
  backgroundColor: 'white',
  shadowPreset: 'lg',
}

/** The side that keeps the secret. */
export function MysteryReward({ isOpening }: { isOpening: boolean }) {
  const t = useT()
  return (
    <Box sx={{ ...card, rotate: '3deg' }}>
      {isOpening ? <Loader size="xl" color="brand" /> : <Emoji visual="🎁" size={80} />}
      <BaseText size="size14" align="center">
        {t('healthProgram:reward.turn')}
      </BaseText>
    </Box>
  )
}

export const RevealedIcon = ({ icon }: { icon: AppIconName }) => (
  <Box sx={{ ...card, rotate: '-3deg' }}>
    <AppIconPicture name={icon} size={136} />
  </Box>
)
