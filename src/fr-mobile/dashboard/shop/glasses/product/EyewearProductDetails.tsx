import type { EyewearCampaign, EyewearFrame } from '@/api-sdk/fr/glasses'
import { Box, Text, VStack } from '@/design-system'
import { LabeledValue } from '@/design-system/list/LabeledValue'
import { useGlassesPrice } from '../../../../shopping/glasses/useGlassesPrice'
import { useT } from '../../../../typed'
import { TalkToOpticianCTA } from '../../../service-buttons/TalkToOpticianCTA'
import { EyewearCampaignBanner } from '../prompts/EyewearCampaignBanner'
import { DimensionsDetails } from './DimensionsDetails'
import { FrameDetails } from './FrameDetails'
import { LensesDetails } from './LensesDetails'
import { ProductSection } from './ProductSection'

interface Props {
  frame: EyewearFrame
  campaign: EyewearCampaign | undefined
  /** Chosen for a child. */
  forKid: boolean
}

export function EyewearProductDetails({ frame, campaign, forKid }: Props) {
  const t = useT()
  const price = useGlassesPrice({ forKid })
  return (
    <VStack gap="$px56">
      <EyewearCampaignBanner campaign={campaign} context="product" />
      <FrameDetails frame={frame} forKid={forKid} />
      <DimensionsDetails frame={frame} />
      <TalkToOpticianCTA
        type="serviceButton"
        title={t('eyewear:opticianCTA.titleProductDetails')}
        subtitle={t('eyewear:opticianCTA.subtitleProductDetails')}
      />
      <LensesDetails forKid={frame.forKid} />
      <ProductSection visual="TransportationBus" title={t('eyewear:product.deliveryAndReturnTitle')}>
        <Text color="grey800">{t('eyewear:product.deliveryAndReturnDescription')}</Text>
        <Box>
          <LabeledValue
            label={t('eyewear:product.labelDelivery')}
            value={t('eyewear:product.deliveryAndReturnValueDelivery')}
          />
          <LabeledValue
            label={t('eyewear:product.labelReturn')}
            value={t('eyewear:product.deliveryAndReturnValueReturn')}
          />
        </Box>
      </ProductSection>
      {price?.isFree && (
        <ProductSection visual="Piggy" title={t('eyewear:product.costAndCoverageTitle')}>
          <Text color="grey800">{t('eyewear:product.costAndCoverageDescription')}</Text>
        </ProductSection>
      )}
    </VStack>
  )
}
