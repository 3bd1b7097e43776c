import { memo } from 'react'
import type { ContactLensProduct } from '@/api-sdk/fr/contactLenses'
import { BaseText, Box, VStack } from '@/design-system'
import { Image } from '@/platform/Image'
import { MemberPrice } from '../MemberPrice'

/** Of each card. */
const PRODUCT_HEIGHT = 140

interface Props {
  product: ContactLensProduct
  /** What is left of it, in cents. */
  allowance: number | undefined
  onPress(product: ContactLensProduct): void
}

/** Lenses or a solution, among all that the store sells. */
export const ContactLensCatalogProduct = memo(function ContactLensCatalogProduct({
  product,
  allowance,
  onPress,
}: Props) {
  const { title, subtitle, image } = product
  return (
    <Box
      onPress={() => onPress(product)}
      sx={{
        flexDirection: 'row',
        alignItems: 'center',
        gap: '$px12',
        minHeight: PRODUCT_HEIGHT,
        borderRadius: '$px16',
        pressStyle: { opacity: 0.7 },
      }}
    >
      <Box
        sx={{
          width: PRODUCT_HEIGHT,
          // In a browser at 200 % the words would else get a letter a line.
          maxWidth: '50%',
          backgroundColor: 'grey50',
          borderRadius: '$px16',
          overflow: 'hidden',
        }}
      >
        <Image
          source={image?.smallUri}
          accessibilityLabel=""
          contentFit="contain"
          style={{ width: '100%', aspectRatio: 1 }}
        />
      </Box>
      <VStack gap="$px4" sx={{ flex: 1 }}>
        <BaseText weight="medium" numberOfLines={2}>
          {title}
        </BaseText>
        {subtitle ? (
          <BaseText size="size14" color="grey700" numberOfLines={2}>
            {subtitle}
          </BaseText>
        ) : null}
        <MemberPrice product={product} allowance={allowance} />
      </VStack>
    </Box>
  )
})
