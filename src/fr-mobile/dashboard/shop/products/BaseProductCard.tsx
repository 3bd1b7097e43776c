import { Box, Strike, Text, VStack } from '@/design-system'
import { Image } from '@/platform/Image'
import { formatShopPrice } from '../../../shopping/price'
import type { ProductCard } from '../../../shopping/productCard'
import { useT } from '../../../typed'

export const TILE = 150

interface Props extends ProductCard {
  imgWidth?: number
  imgHeight?: number
  onPress(): void
}

/** A product among others, in any store. */
export function BaseProductCard(props: Props) {
  const { title, brand, notice, imageUrl, imageFit, imageGround, onPress } = props
  const { price, compareAtPrice, currencyCode } = props
  const { imgWidth = TILE, imgHeight = TILE } = props
  const t = useT()
  const now = price === undefined ? undefined : formatShopPrice(price, currencyCode)
  const usual =
    now === undefined || compareAtPrice === undefined || compareAtPrice === price
      ? undefined
      : formatShopPrice(compareAtPrice, currencyCode)

  return (
    <Box
      onPress={onPress}
      sx={{ width: imgWidth, gap: '$px8', borderRadius: '$px16', pressStyle: { opacity: 0.7 } }}
    >
      {imageUrl ? (
        <Box sx={{ borderWidth: 1, borderColor: 'grey100', borderRadius: '$px16', overflow: 'hidden' }}>
          <Image
            source={imageUrl}
            accessibilityLabel=""
            contentFit={imageFit}
            style={{ width: imgWidth - 2, height: imgHeight - 2, backgroundColor: imageGround }}
          />
        </Box>
      ) : null}
      <VStack>
        {usual === undefined ? (
          now && <Text weight="medium">{now}</Text>
        ) : (
          // A struck price would be read like any other.
          <Text
            role="img"
            aria-label={t('shop:common.reducedPrice', { price: now, usualPrice: usual })}
            weight="medium"
          >
            {`${now} `}
            <Strike size="size14" weight="regular" color="grey700">
              {usual}
            </Strike>
          </Text>
        )}
        {brand ? (
          <Text size="size14" color="grey700" numberOfLines={1}>
            {brand}
          </Text>
        ) : null}
        {/* Larger letters would break the longest words of this narrow tile. */}
        <Text numberOfLines={2} maxFontSizeMultiplier={1.7}>
          {title}
        </Text>
        {notice && (
          <Text size="size14" color="grey700">
            {notice}
          </Text>
        )}
      </VStack>
    </Box>
  )
}
