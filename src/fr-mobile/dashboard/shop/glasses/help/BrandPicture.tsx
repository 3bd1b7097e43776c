import { Box, Emoji } from '@/design-system'
import { Image } from '@/platform/Image'
import { findFrameImage } from '../../../../shopping/glasses/frameImages'
import { getFrameImageURI } from '../frame/EyewearFrameThumbnail'
import { useFrames } from '../../../../shopping/glasses/useFrames'

interface Props {
  name: string
  /** What the brand stands for. */
  pictos: readonly string[]
}

/** One of the brand’s frames on a disc. */
export function BrandPicture({ name, pictos }: Props) {
  const frame = useFrames().adultFrames.find(({ brandName }) => brandName === name)
  const picture = getFrameImageURI(findFrameImage(frame), 'medium')
  return (
    <Box
      aria-hidden
      sx={{
        alignSelf: 'center',
        width: 260,
        height: 260,
        alignItems: 'center',
        justifyContent: 'center',
        borderRadius: 130,
        backgroundColor: 'white',
      }}
    >
      {picture && (
        <Image
          source={picture}
          accessibilityLabel=""
          contentFit="contain"
          style={{ width: 200, height: 170 }}
        />
      )}
      {pictos.map((picto, index) => (
        <Box key={picto} sx={{ position: 'absolute', bottom: 20, [index % 2 ? 'right' : 'left']: 20 }}>
          <Emoji visual={picto} size={60} />
        </Box>
      ))}
    </Box>
  )
}
