import { StyleSheet, View, type DimensionValue } from 'react-native'
import type { EyewearFrameImage, OrderedFrame } from '@/api-sdk/fr/glasses'
import { Box, Text } from '@/design-system'
import { Image, type ImageProps } from '@/platform/Image'
import { findFrameImage } from '../../../../shopping/glasses/frameImages'
import { useT } from '../../../../typed'

export const THUMBNAIL_RATIO = 7 / 6

const uris = { small: 'smallUri', medium: 'mediumUri', large: 'largeUri' } as const
export type PictureSize = keyof typeof uris

export const getFrameImageURI = (image: EyewearFrameImage | undefined, size: PictureSize) =>
  image?.[uris[size]] || image?.smallUri

interface Props {
  frame: OrderedFrame
  /** The view. */
  type?: string
  size?: PictureSize
  width?: DimensionValue
  height?: DimensionValue
  resizeMode?: ImageProps['contentFit']
  clipOn?: boolean
  noBorderRadius?: boolean
  onImageLoaded?(): void
}

/** A frame's picture, and whether it is out of stock. Its name stands beside it. */
export function EyewearFrameThumbnail(props: Props) {
  const { frame, type = 'front', size = 'medium', width, height, clipOn, ...look } = props
  const image = findFrameImage(frame, { type, clipOn })
  const uri = getFrameImageURI(image, size)
  if (!uri) return null

  const box = {
    width: width ?? (height === undefined ? '100%' : undefined),
    height,
    aspectRatio: width !== undefined && height !== undefined ? undefined : THUMBNAIL_RATIO,
    backgroundColor: image?.backgroundColor ?? undefined,
    borderRadius: look.noBorderRadius ? 0 : 12,
    overflow: 'hidden',
  } as const
  const isSoldOut = frame.status === 'out_of_stock'
  const picture = (
    <Image
      source={uri}
      // A recycled row would show the former frame until this one has loaded.
      recyclingKey={uri}
      accessibilityLabel=""
      contentFit={look.resizeMode ?? (image?.isPhotoshoot ? 'cover' : 'contain')}
      onLoad={look.onImageLoaded}
      style={isSoldOut ? styles.whole : box}
    />
  )
  // The catalogue is full of them: a picture that nothing lies on goes without a view around it.
  if (!isSoldOut) return picture
  return (
    <View style={box}>
      {picture}
      <SoldOut />
    </View>
  )
}

function SoldOut() {
  const t = useT()
  return (
    <Box sx={{ position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' }}>
      <Box sx={{ backgroundColor: 'whiteAlpha900', borderRadius: '$px8', paddingHorizontal: '$px8' }}>
        <Text size="size12">{t('eyewear:catalogFrame.outOfStock')}</Text>
      </Box>
    </Box>
  )
}

const styles = StyleSheet.create({ whole: { width: '100%', height: '100%' } })
