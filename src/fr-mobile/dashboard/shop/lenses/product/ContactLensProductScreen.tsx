import { useState } from 'react'
import type { NewCartItem } from '@/api-sdk/fr/contactLensCart'
import {
  useContactLensProductQuery,
  type ContactLensCorrection,
  type ContactLensProduct,
} from '@/api-sdk/fr/contactLenses'
import { BaseText, Button, HeadingNext, Screen, VStack } from '@/design-system'
import { Image } from '@/platform/Image'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useT, type FrScreen } from '../../../../typed'
import { CartIcon } from '../../tab/CartIcon'
import { ContactLensCorrectionDetails } from '../ContactLensCorrectionDetails'
import { MemberPrice } from '../MemberPrice'
import { useMemberCartAndRemainingForfait } from '../../../../shopping/lenses/prices'
import { useProductSubtitle } from '../useProductSubtitle'
import { AddToCartForm } from './AddToCartForm'
import { fixedValues } from './lensChoice'
import { useAddItems } from './useAddItems'

const PICTURE = 240

export default function ContactLensProductScreen({ route }: FrScreen<'ContactLensProduct'>) {
  const { productId, variation } = route.params
  const product = useContactLensProductQuery(productId)
  const { queries, currentRemainingForfaitAmount: allowance } = useMemberCartAndRemainingForfait()
  if (!product.data || allowance === undefined)
    return <PendingPage queries={[product, ...queries]} mayBeGone={!product.data} />
  return <ProductPage product={product.data} variation={variation} allowance={allowance} />
}

interface Props {
  product: ContactLensProduct
  variation?: ContactLensCorrection
  /** What it still pays, in cents. */
  allowance: number
}

function ProductPage({ product, variation, allowance }: Props) {
  const t = useT()
  const subtitle = useProductSubtitle({ product, withPrice: false })
  const [timesAdded, setTimesAdded] = useState(0)
  const { isAdding, addItems } = useAddItems(() => setTimesAdded((times) => times + 1))
  const [items, setItems] = useState<NewCartItem[] | undefined>([])
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={product.title} leftItem={<Screen.BackButton />} rightItem={<CartIcon />} />
      <Screen.ScrollView>
        <Screen.Wrapper>
          <VStack gap="$px24" sx={{ paddingBottom: '$px24' }}>
            <Image
              source={product.image?.smallUri}
              contentFit="contain"
              style={{ width: PICTURE, height: PICTURE, borderRadius: 20, alignSelf: 'center' }}
            />
            <VStack gap="$px8">
              <HeadingNext level="h1" size="md">
                {product.title}
              </HeadingNext>
              <BaseText color="grey700">{subtitle}</BaseText>
              <MemberPrice product={product} allowance={allowance} />
            </VStack>
            {/* Another box may be scanned while this page is open, and whoever comes back from the cart for their other
                eye has the first one's lenses already. */}
            <AddToCartForm
              key={JSON.stringify([variation, timesAdded])}
              product={product}
              variation={variation}
              onSelect={setItems}
            />
            <VStack gap="$px4">
              <ContactLensCorrectionDetails correction={fixedValues(product)} />
            </VStack>
          </VStack>
        </Screen.Wrapper>
      </Screen.ScrollView>
      <Screen.FixedActionArea>
        <Button
          size="lg"
          disabled={items?.length === 0}
          progress={!items || isAdding}
          onPress={() => items && addItems(items)}
        >
          {t('contactLens:product.addToCart.cta')}
        </Button>
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}
