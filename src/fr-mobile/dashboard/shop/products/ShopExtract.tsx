import { Box, Button, Card, CardCover, HeadingNext, Screen, Text, VStack } from '@/design-system'
import { Image } from '@/platform/Image'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { useShopCollections } from '../../../shopping/catalogue'
import { useRedirectToShop } from '../../../shopping/useRedirectToShop'
import { useT } from '../../../typed'
import { ShopCollectionSelection } from './ShopCollectionSelection'
import { useShopDestinations } from './useShopDestinations'

const picture = require('./berries-with-coins.svg') as number

/** The wellbeing store in brief, for whoever has berries to spend. */
export function ShopExtract() {
  const t = useT()
  const redirectToShop = useRedirectToShop()
  const { seeAll, showProduct } = useShopDestinations()
  const collections = useShopCollections()
  return (
    <VStack gap="$px24">
      <Screen.Wrapper>
        <Card>
          <CardCover>
            <Image source={picture} accessibilityLabel="" style={{ width: '100%', aspectRatio: 720 / 300 }} />
          </CardCover>
          <VStack gap="$px4" sx={{ marginVertical: '$px12' }}>
            <HeadingNext level="h2" size="sm" align="center">
              {t('shop:shopExtract.card.title')}
            </HeadingNext>
            <Text color="grey700" textAlign="center">
              {t('shop:shopExtract.card.description')}
            </Text>
          </VStack>
          <Box sx={{ alignItems: 'center' }}>
            <Button size="sm" variant="flat" onPress={() => redirectToShop({ storeType: 'wellbeing' })}>
              {t('shop:shopExtract.card.cta')}
            </Button>
          </Box>
        </Card>
      </Screen.Wrapper>
      <Screen.Wrapper>
        <Text color="grey700">{t('shop:shopExtract.sneakPeek')}</Text>
        {!collections.data && <PendingSection queries={[collections]} />}
      </Screen.Wrapper>
      {collections.data?.map((collection) => (
        <ShopCollectionSelection
          key={collection.id}
          collection={collection}
          maxProducts={5}
          onSeeAll={seeAll}
          onShowProduct={showProduct}
        />
      ))}
    </VStack>
  )
}
