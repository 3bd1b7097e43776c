import type { TechProduct } from '@/api-sdk/storefront/records'
import { Button, VStack } from '@/design-system'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT } from '../../../../typed'
import { pressOfPage } from '../rich-text/pressOfPage'
import { GradientCards } from './GradientCards'
import { ItemsWithIcon } from './items'
import { SectionTitle } from './SectionTitle'

export function AboutSection({ product: { about } }: { product: TechProduct }) {
  const t = useT()
  const { trackEvent } = useTracking()
  const { items, features, link } = about
  const openLink = link && pressOfPage(link.url)
  return (
    <VStack gap="$px16">
      <SectionTitle title={t('shop:shopProductScreen.about.title')} visual="DocumentHeart" />
      <ItemsWithIcon items={items} />
      {features.length > 0 && (
        <GradientCards
          label={t('shop:shopProductScreen.about.title')}
          cards={features.map(({ name, description }) => ({ title: name, text: description }))}
        />
      )}
      {openLink && (
        <Button
          role="link"
          size="sm"
          variant="secondary"
          icon="ExternalLink"
          onPress={() => {
            trackEvent({ name: 'button_clicked', properties: { name: 'shop_product_about_link' } })
            openLink()
          }}
          sx={{ alignSelf: 'flex-start' }}
        >
          {link.title}
        </Button>
      )}
    </VStack>
  )
}
