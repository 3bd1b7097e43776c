import type { ContentImage } from '@/api-sdk/content/values'
import { BaseText, Box, Emoji } from '@/design-system'
import { DatoImage } from '@/shared/health-content/DatoImage'

const WIDTH = 152
const PICTURE_HEIGHT = 125

/** Something that berries buy. */
export interface ActivationCardItem {
  picture:
    ContentImage | { emoji: string; backgroundColor: '$green100' | '$blue100' | '$pink100' | '$orange100' }
  label: string
  subtitle: string
}

export const ActivationCard = ({ item: { picture, label, subtitle } }: { item: ActivationCardItem }) => (
  <Box role="listitem" sx={{ width: WIDTH, gap: '$px8' }}>
    {'emoji' in picture ? (
      <Box
        aria-hidden
        sx={{
          height: PICTURE_HEIGHT,
          alignItems: 'center',
          justifyContent: 'center',
          borderRadius: '$px24',
          backgroundColor: picture.backgroundColor,
        }}
      >
        <Emoji visual={picture.emoji} size={64} />
      </Box>
    ) : (
      <DatoImage image={picture} width={WIDTH} height={PICTURE_HEIGHT} style={{ borderRadius: 24 }} />
    )}
    <Box>
      <BaseText size="$text300" color="$grey900">
        {label}
      </BaseText>
      <BaseText size="$text200" color="$grey700">
        {subtitle}
      </BaseText>
    </Box>
  </Box>
)
