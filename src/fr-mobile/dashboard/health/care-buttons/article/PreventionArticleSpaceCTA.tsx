import type { HealthSpace } from '@/api-sdk/content/spaces'
import { BaseText, Card, HStack, VStack } from '@/design-system'
import { SpaceIcon } from '@/features/spaces/cards/SpaceIcon'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useFrNavigation, useT } from '../../../../typed'
import type { ArticleOfButtons } from './useTrackArticleButton'

interface Props {
  preventionArticle: ArticleOfButtons
  space: Pick<HealthSpace, 'id' | 'title' | 'icon'>
}

const text = { numberOfLines: 2, allowFontScaling: false }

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
    navigation.navigate('SpaceScreen', { spaceId: space.id })
  }
  return (
    <Card onPress={open}>
      <HStack gap="$px8" sx={{ alignItems: 'center' }}>
        <SpaceIcon icon={space.icon} size={32} />
        <VStack sx={{ flex: 1 }}>
          <BaseText {...text} weight="medium" color="grey900">
            {t('app:preventionNavigation.spaceCTA.title', { space: space.title })}
          </BaseText>
          <BaseText {...text} size="size14" color="grey700">
            {t('app:preventionNavigation.spaceCTA.subtitle', { space: space.title })}
          </BaseText>
        </VStack>
      </HStack>
    </Card>
  )
}
