import type { TechProduct } from '@/api-sdk/storefront/records'
import { Button, VStack } from '@/design-system'
import { useT } from '../../../../typed'
import { useTracked } from '../../useTracked'
import { pressOfPage } from '../rich-text/pressOfPage'
import { GradientCards } from './GradientCards'
import { ItemsWithIcon } from './items'
import { SectionTitle } from './SectionTitle'

export function AboutSection({ product: { about } }: { product: TechProduct }) {
  const t = useT()
  const tracked = useTracked()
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
          onPress={tracked('shop_product_about_link', openLink)}
          sx={{ alignSelf: 'flex-start' }}
        >
          {link.title}
        </Button>
      )}
    </VStack>
  )
}
