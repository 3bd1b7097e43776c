import { Box, Emoji, Icon } from '@/design-system'
import { getIcon } from '../../../claims/careIcons'

const DRAWN = ['💉', '🦷', '👓', '👀']

/** What a health reminder is about. Campaigns without a picture show the icon of their kind of care. */
export const ProactiveCareNotificationVisual = ({ campaignEmoji }: { campaignEmoji: string | undefined }) => (
  <Box
    aria-hidden
    sx={{
      width: 64,
      height: 64,
      borderRadius: '$px16',
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: 'positive50',
    }}
  >
    {campaignEmoji && DRAWN.includes(campaignEmoji) ? (
      <Emoji visual={campaignEmoji} size="size40" />
    ) : (
      <Icon visual={getIcon(campaignEmoji)} size="size32" color="positive700" />
    )}
  </Box>
)
