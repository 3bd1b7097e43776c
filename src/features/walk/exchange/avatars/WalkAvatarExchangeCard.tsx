import type { GamificationAvatar } from '@/api-sdk/content/gamification'
import type { StoreItem } from '@/api-sdk/fr/gamification'
import { BaseText, Box, Card, Emoji, VStack } from '@/design-system'
import { DatoImage } from '@/shared/health-content/DatoImage'
import { avatarFrame } from '../../rewards/avatars/frame'
import { KivoBerriesPill } from '../../rewards/KivoBerriesPill'

const SIDE = 128
const fill = { position: 'absolute', inset: 0 } as const

interface Props {
  item: StoreItem
  datoAvatar?: GamificationAvatar
  /** The member's berries. */
  availablePoints: number
  onPress(): void
}

export function WalkAvatarExchangeCard({ item, datoAvatar, availablePoints, onPress }: Props) {
  const isTooDear = availablePoints < item.points
  return (
    <Card shadow="md" disabled={isTooDear} onPress={onPress}>
      <VStack gap="$px8" sx={{ alignItems: 'center' }}>
        <Box sx={{ ...avatarFrame(SIDE), borderRadius: '$px16' }}>
          {datoAvatar ? (
            <DatoImage
              image={datoAvatar.bodyImage}
              width={SIDE}
              height={SIDE}
              contentFit="fill"
              showBlurHash={false}
              style={fill}
            />
          ) : (
            <Emoji visual="👟" size={100} />
          )}
        </Box>
        <BaseText weight="medium">{datoAvatar?.name || item.code}</BaseText>
        <Box>
          <KivoBerriesPill amount={item.points} size="medium" disabled={isTooDear} />
        </Box>
      </VStack>
    </Card>
  )
}
