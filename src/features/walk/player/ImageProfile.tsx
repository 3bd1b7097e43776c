/*
 * Draws the member's portrait in a white frame with a pencil in its top right corner. The whole
 * picture is a single press area: the pencil has no handler of its own and only turns grey while
 * the area is pressed.
 */
import { Box, Emoji, Icon, PressArea, shadows } from '@/design-system'
import { DatoImage } from '@/shared/health-content/DatoImage'
import { avatarFrame } from '../rewards/avatars/frame'
import { useOwnAvatar } from '../rewards/avatars/useAvatar'
import { useT } from '../typed'

const SIDE = 182
/**
 * Taken off the side twice, left and right or top and bottom: 182 - 2 × 3 leaves 176 for the
 * portrait.
 */
const BORDER = 3

/** The member's avatar. Pressed, it leads to the others. */
export function ImageProfile({ onPress }: { onPress(): void }) {
  // Neither the portrait nor the pencil holds any text, so the label tells a screen reader what a
  // press does.
  const t = useT()
  // As long as there is no avatar to show, a shoe fills the same frame, so the layout around it
  // doesn't move.
  const avatar = useOwnAvatar()
  return (
    <PressArea
      aria-label={t('walkingChallenge:playerProfile.changeAvatar')}
      onPress={onPress}
      sx={{ borderRadius: 72 }}
    >
      {({ pressed }) => (
        <>
          <Box
            sx={{ ...avatarFrame(SIDE), borderWidth: BORDER, borderColor: 'white', borderRadius: 72 }}
            style={shadows.sm}
          >
            {avatar ? (
              <DatoImage
                image={avatar.portraitImage}
                width={SIDE - 2 * BORDER}
                height={SIDE - 2 * BORDER}
                contentFit="fill"
              />
            ) : (
              <Emoji visual="👟" size={112} />
            )}
          </Box>
          <Box
            sx={{
              position: 'absolute',
              top: 0,
              right: 0,
              width: 32,
              height: 32,
              alignItems: 'center',
              justifyContent: 'center',
              borderWidth: 1,
              borderColor: '$grey100',
              borderRadius: '$px12',
              backgroundColor: pressed ? '$grey50' : 'white',
            }}
            style={shadows.sm}
          >
            <Icon visual="Pencil" size="size16" />
          </Box>
        </>
      )}
    </PressArea>
  )
}
