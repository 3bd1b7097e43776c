import type { ReactNode } from 'react'
import { StyleSheet, useWindowDimensions } from 'react-native'
import { BaseText, HStack, isSmallScreen, PressArea, screenHorizontalPadding } from '@/design-system'
import { Image } from '@/platform/Image'
import type { CartSummary } from '../../../shopping/stores'
import { useT } from '../../../typed'
import { QuantityBadge } from '../QuantityBadge'
import { productTiles } from './productTiles'

const CAPACITY = isSmallScreen ? 4 : 5
const GAP = 8

interface Props {
  products: CartSummary['products']
  onPress(): void
}

/** One row of pictures. The button below it is the way for keyboards and screen readers. */
export function BaseCartProductsListing({ products, onPress }: Props) {
  const t = useT()
  const free = useWindowDimensions().width - 2 * screenHorizontalPadding - (CAPACITY - 1) * GAP
  const { shown, nbMore } = productTiles(products, CAPACITY)

  const tile = (key: number, content: ReactNode) => (
    <PressArea
      key={key}
      role={null}
      tabIndex={-1}
      onPress={onPress}
      sx={{
        width: free / CAPACITY,
        height: free / CAPACITY,
        alignItems: 'center',
        justifyContent: 'center',
        overflow: 'hidden',
        borderRadius: '$px16',
        borderWidth: 1,
        borderColor: 'grey100',
      }}
    >
      {content}
    </PressArea>
  )
  return (
    <HStack gap="$px8">
      {shown.map(({ imageUrl, quantity }, index) =>
        tile(
          index,
          <>
            <Image source={imageUrl} contentFit="cover" style={StyleSheet.absoluteFill} />
            {quantity > 1 && <QuantityBadge quantity={quantity} color="$black" offset={4} />}
          </>,
        ),
      )}
      {nbMore > 0 &&
        tile(
          shown.length,
          <BaseText size="size14" color="grey700" align="center">
            {t('kivoShop:cart.nbMoreProducts', { nbMore })}
          </BaseText>,
        )}
    </HStack>
  )
}
