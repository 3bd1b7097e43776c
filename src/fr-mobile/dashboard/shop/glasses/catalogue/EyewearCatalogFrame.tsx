import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { EyewearFrame } from '@/api-sdk/fr/glasses'
import { BaseText, Box, colors, HStack } from '@/design-system'
import { findFrameImage } from '../../../../shopping/glasses/frameImages'
import { EyewearColorSample } from '../frame/EyewearColorSample'
import { EyewearFrameThumbnail, THUMBNAIL_RATIO } from '../frame/EyewearFrameThumbnail'
import { Heart } from '../frame/Heart'
import type { CampaignsByFrameId } from './campaigns'
import type { FrameGroups } from './groups'

const MAX_COLORS = 4

interface Props {
  frame: EyewearFrame
  groups: FrameGroups
  campaignsByFrameId: CampaignsByFrameId
  /** It has its row to itself. */
  isPromoted: boolean
  /** Whether its heart is filled. Without it there is none. */
  isFavorite?: boolean
  onPress(frame: EyewearFrame): void
  onHeartPress(frame: EyewearFrame, isFavorite: boolean): void
}

/**
 * A frame among others, in the colours that it comes in. It shares its row's width. Hundreds of them scroll by, so it
 * asks for no data and has few views.
 */
export const EyewearCatalogFrame = memo(function EyewearCatalogFrame(props: Props) {
  const { frame, groups, campaignsByFrameId, isPromoted, isFavorite, onPress, onHeartPress } = props
  const campaign = campaignsByFrameId[frame.id]?.[0]?.details.catalog?.title
  const isWorn = isPromoted && findFrameImage(frame, { type: 'model' }) !== undefined

  return (
    <View style={[styles.card, isPromoted && styles.promoted]}>
      <Box onPress={() => onPress(frame)} sx={pressed}>
        <View style={styles.picture}>
          <EyewearFrameThumbnail
            frame={frame}
            type={isWorn ? 'model' : 'front'}
            size={isPromoted ? 'large' : 'medium'}
          />
          {campaign ? (
            // Lighter than a tag of the design system, since many rows have one.
            <BaseText size="size14" color="grey700" numberOfLines={1} style={styles.campaign}>
              {campaign}
            </BaseText>
          ) : null}
        </View>
        <BaseText weight="medium" numberOfLines={1}>
          {frame.name}
        </BaseText>
        <BaseText size="size14" color="grey700" numberOfLines={1}>
          {frame.colorName}
        </BaseText>
      </Box>
      <Colors frames={(frame.groupCode && groups[frame.groupCode]) || []} shown={frame} onPress={onPress} />
      {isFavorite !== undefined && (
        <Heart
          frame={frame}
          isFavorite={isFavorite}
          size="size20"
          variant="action500"
          sx={heart}
          onPress={onHeartPress}
        />
      )}
    </View>
  )
})

interface ColorsProps {
  /** One model. */
  frames: readonly EyewearFrame[]
  shown: EyewearFrame
  onPress(frame: EyewearFrame): void
}

function Colors({ frames, shown, onPress }: ColorsProps) {
  if (frames.length < 2) return null
  return (
    <HStack gap="$px4" sx={{ alignItems: 'center', marginTop: '$px4' }}>
      {frames.slice(0, MAX_COLORS).map((frame) => (
        <EyewearColorSample
          key={frame.id}
          colors={frame.colorHex.split(',')}
          label={frame.colorName}
          active={frame.id === shown.id}
          onPress={() => onPress(frame)}
        />
      ))}
      {frames.length > MAX_COLORS && (
        <BaseText size="size14" color="grey700">
          {`+${frames.length - MAX_COLORS}`}
        </BaseText>
      )}
    </HStack>
  )
}

const styles = StyleSheet.create({
  card: { flex: 1, minWidth: 0 },
  // In a wide window, its picture would otherwise push its name below the edge.
  promoted: { maxWidth: 480, marginHorizontal: 'auto' },
  // A missing picture leaves its place.
  picture: { aspectRatio: THUMBNAIL_RATIO, marginBottom: 8 },
  campaign: {
    position: 'absolute',
    left: 8,
    bottom: 8,
    maxWidth: '90%',
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
})

const pressed = { borderRadius: '$px12', pressStyle: { opacity: 0.7 } } as const
const heart = {
  position: 'absolute',
  top: 8,
  right: 8,
  padding: 6,
  borderRadius: 16,
  backgroundColor: 'white',
} as const
