/*
 * Leads from an item to the article named in its meta, and draws nothing if no article is named.
 */
import { asText } from '@/shared/common-mobile/notifications/values'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useFrNavigation } from '../../../../typed'
import type { ForYouCardProps } from '../bases/ForYouCardProps'
import { RichCardBase2 } from '../bases/RichCardBase2'
import { images } from '../images/images'

/** An article on women's health. Leaving it opens its space, if the item names one. */
export function WomanHealthCard({ item, shadow }: ForYouCardProps) {
  const navigation = useFrNavigation()
  const { trackEvent } = useTracking()
  const articleId = asText(item.meta?.articleId)
  const spaceId = asText(item.meta?.spaceId)
  const spaceSlug = asText(item.meta?.spaceSlug)
  if (!articleId) return null

  // The id comes in as a parameter because the check above doesn't narrow articleId inside a
  // hoisted function. The way back is overridden only if there is a space id; a slug alone isn't
  // enough.
  function openArticle(id: string) {
    navigation.navigate('PreventionArticle', {
      articleId: id,
      spaceId,
      spaceSlug,
      overrideBack: Boolean(spaceId),
    })
    trackEvent({ name: 'for_you_item_clicked', properties: { item } })
  }

  return (
    <RichCardBase2
      item={item}
      shadow={shadow}
      backgroundImage={images.woman_health_campaign}
      onPress={() => openArticle(articleId)}
    />
  )
}
