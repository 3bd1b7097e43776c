import type { HealthSpace } from '@/api-sdk/content/spaces'
import { SpaceCard } from '@/features/spaces/cards/SpaceCard'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useFrNavigation, useT } from '../../../../typed'
import type { ArticleOfButtons } from './useTrackArticleButton'

interface Props {
  preventionArticle: ArticleOfButtons
  space: Pick<HealthSpace, 'id' | 'slug' | 'title' | 'icon'>
}

/** The health space to which the article belongs. */
export function PreventionArticleSpaceCTA({ preventionArticle, space }: Props) {
  const t = useT()
  const navigation = useFrNavigation()
  const { trackEvent } = useTracking()

  function open() {
    trackEvent({
      name: 'button_clicked',
      properties: { name: 'prevention_article_to_space', content: space.id, screen: preventionArticle.id },
    })
    navigation.navigate('SpaceScreen', { spaceSlug: space.slug })
  }
  const description = t('app:preventionNavigation.spaceCTA.subtitle')
  return <SpaceCard space={{ ...space, description }} onPress={open} />
}
