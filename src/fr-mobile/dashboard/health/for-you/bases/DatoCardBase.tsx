import { asFields, asText, type Fields } from '@/shared/common-mobile/notifications/values'
import { useClickedDatoCards, useMarkForYouItemAsClicked } from '../ForYouCardsContext'
import { pictureOf } from '../images/images'
import type { ForYouCardProps } from './ForYouCardProps'
import type { CardPicture } from './PictureCover'
import { RichCardBase2 } from './RichCardBase2'

function pictureIn({ imageUrl, imageWidth, imageHeight }: Fields): CardPicture {
  const [uri, width, height] = [asText(imageUrl), Number(imageWidth), Number(imageHeight)]
  return uri && width > 0 && height > 0 ? { uri, width, height } : pictureOf('default')
}

/** The editors choose its picture and where it leads. Once opened, it is gone when the feed is drawn next. */
export function DatoCardBase({ item, shadow }: ForYouCardProps) {
  const clicked = useClickedDatoCards()
  const markAsClicked = useMarkForYouItemAsClicked()
  if (clicked.has(item.id)) return null
  return (
    <RichCardBase2
      item={item}
      shadow={shadow}
      backgroundImage={pictureIn(asFields(item.meta) ?? {})}
      onPress={() => markAsClicked(item)}
    />
  )
}
