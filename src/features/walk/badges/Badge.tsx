import { useWindowDimensions } from 'react-native'
import { BaseText, Tag, VStack } from '@/design-system'
import { DatoImage } from '@/shared/health-content/DatoImage'
import { useT } from '../typed'
import type { AggregatedBadge } from './aggregateBadges'

const LARGEST_PICTURE = 130
const WIDEST = 171
const SCREEN_MARGINS = 32

type Props = Pick<AggregatedBadge, 'datoBadge' | 'subtitleContext' | 'isNotReached'>

/** Two fit side by side on a phone. */
export function Badge({ datoBadge, subtitleContext, isNotReached }: Props) {
  const t = useT()
  const width = Math.min((useWindowDimensions().width - SCREEN_MARGINS) / 2 - 8, WIDEST)
  const side = Math.min(width, LARGEST_PICTURE)
  const image = isNotReached ? datoBadge.imageNotReached : datoBadge.image
  if (!image) return null

  const { count, berries } = subtitleContext
  return (
    <VStack gap="$px12" sx={{ width, alignItems: 'center' }}>
      <DatoImage image={image} width={side} height={side} showBlurHash={false} />
      <BaseText size="$text300" weight="medium" align="center">
        {datoBadge.title}
      </BaseText>
      {!isNotReached && (
        <Tag color="grey">
          {berries === undefined
            ? t('walkingChallenge:playerProfile.badges.defaultLabel', { count })
            : t('walkingChallenge:playerProfile.badges.specialBadges.charity_donation.label', { berries })}
        </Tag>
      )}
    </VStack>
  )
}
