import { CardCover } from '@/design-system'
import { Image } from '@/platform/Image'

/** One of the app's own drawings, which all have one shape, or a picture from elsewhere. */
export type CardPicture = number | { uri: string; width: number; height: number }

const DRAWN = { width: 720, height: 300 }

/** Over the whole width of a card, and never cut. */
export function PictureCover({ picture }: { picture: CardPicture }) {
  const { width, height } = typeof picture === 'number' ? DRAWN : picture
  return (
    <CardCover>
      <Image source={picture} accessibilityLabel="" style={{ width: '100%', aspectRatio: width / height }} />
    </CardCover>
  )
}
