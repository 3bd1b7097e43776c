import type { EyewearFrame } from '@/api-sdk/fr/glasses'
import { Box, Text, VStack } from '@/design-system'
import { LabeledValue } from '@/design-system/list/LabeledValue'
import { lookUp } from '@/design-system/pictures/lookUp'
import { useT } from '../../../../typed'
import { EyewearValuePropositions } from '../EyewearValuePropositions'

/** By the brand’s name in lower case. */
const brandNotes = {
  eco: 'eyewear:brands.eco',
  'gigi studios': 'eyewear:brands.gigi',
  heyelander: 'eyewear:brands.heyelander',
  maryll: 'eyewear:brands.maryll',
} as const

interface Props {
  frame: EyewearFrame
  /** Chosen for a child. */
  forKid: boolean
}

export function FrameDetails({ frame, forKid }: Props) {
  const t = useT()
  const note = lookUp(brandNotes, frame.brandName?.toLowerCase())
  return (
    <VStack gap="$px16">
      {frame.description ? <Text>{frame.description}</Text> : null}
      <Box>
        <LabeledValue label={t('eyewear:product.labelBrand')} value={frame.brandName} />
        <LabeledValue label={t('eyewear:product.labelColor')} value={frame.colorName} />
        <LabeledValue label={t('eyewear:product.labelMaterial')} value={frame.material} />
        <LabeledValue
          label={t('eyewear:product.labelManufacturingCountry')}
          value={frame.manufacturingCountry}
        />
      </Box>
      {note && (
        <Text size="size14" color="grey700">
          {t(note)}
        </Text>
      )}
      <EyewearValuePropositions variant="vertical" forKid={forKid} />
    </VStack>
  )
}
