import { listedSoFar } from '@/api-sdk/core'
import {
  useEyewearTraitCategoriesQuery,
  type EyewearFrameSizes,
  type EyewearTrait,
} from '@/api-sdk/fr/glasses'
import { Alert, Box, HStack, Tag, Text, VStack } from '@/design-system'
import { LabeledValue } from '@/design-system/list/LabeledValue'
import { useT } from '../../../../typed'
import { ProductSection } from './ProductSection'

interface Props {
  forKid: boolean
  sizes: EyewearFrameSizes | null | undefined
  traits: readonly string[]
  highlightSizes?: boolean
}

/** How large a frame is, and for whom. */
export function DimensionsDetailsHeader({ forKid, sizes, traits, highlightSizes }: Props) {
  const t = useT()
  const known = listedSoFar(useEyewearTraitCategoriesQuery().data)
    .flatMap((category) => category.traits)
    .filter(({ value }) => traits.includes(value))
  const labelOf = (kind: string) => known.find(({ value }) => value.startsWith(kind))?.label
  return (
    <ProductSection visual="Ruler" title={t('eyewear:product.dimensionsTitle')}>
      <TraitTags traits={known.filter(({ value }) => /^(misc|size)_/.test(value))} />
      {forKid && (
        <Alert
          variant="informative"
          icon={null}
          title={t('eyewear:product.sizeRecommendationForKidTitle')}
          description={t('eyewear:product.sizeRecommendationForKid')}
        />
      )}
      <Box>
        <LabeledValue label={t('eyewear:product.labelAge')} value={labelOf('age_')} />
        <LabeledValue label={t('eyewear:product.labelFit')} value={labelOf('size_')} />
        <LabeledValue
          label={t('eyewear:product.labelSize')}
          value={sizes?.armLength ? t('eyewear:size.value', { ...sizes }) : undefined}
          highlightValue={highlightSizes}
        />
      </Box>
    </ProductSection>
  )
}

function TraitTags({ traits }: { traits: readonly EyewearTrait[] }) {
  if (traits.length === 0) return null
  return (
    <VStack gap="$px8">
      <HStack gap="$px8" sx={{ flexWrap: 'wrap' }}>
        {traits.map(({ value, label }) => (
          <Tag key={value} color="grey">
            {label}
          </Tag>
        ))}
      </HStack>
      {traits.map(({ value, description }) => description && <Text key={value}>{description}</Text>)}
    </VStack>
  )
}
