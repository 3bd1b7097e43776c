import type { ShopBrand, ShopProduct, ShopVariant } from '@/api-sdk/storefront/records'
import { Box, HeadingNext, HStack, SelectNext, Text, VStack } from '@/design-system'
import { Image } from '@/platform/Image'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT } from '../../../../typed'
import { RichTextRenderer } from '../rich-text/RichTextRenderer'
import { ShopTagListView } from '../ShopTagListView'

interface Props {
  product: ShopProduct
  selectedVariant: ShopVariant | undefined
  onVariantSelected(variant: ShopVariant): void
}

export function InfosSection({ product, selectedVariant, onVariantSelected }: Props) {
  const { title, variants, variantsCount, infos } = product
  return (
    <VStack gap="$px16">
      <VStack gap="$px4">
        <Text size="size14" color="grey700">
          {infos.brand.name}
        </Text>
        <HeadingNext level="h1" size="md">
          {title}
        </HeadingNext>
        {infos.subtitle ? <Text color="grey700">{infos.subtitle}</Text> : null}
        {infos.yukaScore !== undefined && <YukaScore score={infos.yukaScore} />}
      </VStack>
      {variantsCount > 1 && variants.length > 0 && (
        <VariantSelector variants={variants} selected={selectedVariant} onSelected={onVariantSelected} />
      )}
      <ShopTagListView tags={infos.tags} />
      <RichTextRenderer text={infos.description} />
      <Brand brand={infos.brand} />
    </VStack>
  )
}

const YukaScore = ({ score }: { score: number }) => (
  <HStack gap="$px8" sx={{ alignItems: 'center', marginTop: '$px4' }}>
    <Box sx={{ width: 8, height: 8, borderRadius: 4, backgroundColor: 'positive500' }} />
    <Text size="size14">
      {`${score}/100`} <Text color="grey700">Yuka score</Text>
    </Text>
  </HStack>
)

interface SelectorProps {
  variants: readonly ShopVariant[]
  selected: ShopVariant | undefined
  onSelected(variant: ShopVariant): void
}

function VariantSelector({ variants, selected, onSelected }: SelectorProps) {
  const t = useT()
  return (
    <SelectNext
      label={t('shop:shopProductScreen.variant')}
      options={variants.map(({ id, title }) => ({ value: id, label: title }))}
      value={selected?.id ?? null}
      onChange={(chosenId) => {
        const chosen = variants.find(({ id }) => id === chosenId)
        if (chosen) onSelected(chosen)
      }}
    />
  )
}

const LOGO_HEIGHT = 24

function Brand({ brand: { name, logo, description } }: { brand: ShopBrand }) {
  const { trackEvent } = useTracking()
  const trackToggle = (expanded: boolean) =>
    trackEvent({
      name: 'button_clicked',
      properties: { name: expanded ? 'shop_product_brand_more' : 'shop_product_brand_less' },
    })
  return (
    <VStack gap="$px12" sx={{ padding: '$px16', borderRadius: '$px16', backgroundColor: 'grey50' }}>
      <Image
        source={logo.url}
        accessibilityLabel={name}
        contentFit="contain"
        style={{
          height: LOGO_HEIGHT,
          width: (LOGO_HEIGHT * logo.originalWidth) / logo.originalHeight,
          maxWidth: '100%',
        }}
      />
      <RichTextRenderer text={description} size="$text200" showMore onShowMorePress={trackToggle} />
    </VStack>
  )
}
