import { useCurrentUserId } from '@/api-sdk/core'
import type { EyewearCampaign, EyewearFrame } from '@/api-sdk/fr/glasses'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { Box, Text, VStack } from '@/design-system'
import { LabeledValue } from '@/design-system/list/LabeledValue'
import { getAge } from '@/foundation/dates'
import { useToday } from '@/foundation/today'
import { useMyCoverPeriod } from '../../../../policy/useMyCoverPeriod'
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
  const { firstDay } = useMyCoverPeriod(useUserPolicyQuery(useCurrentUserId()).data)
  const today = useToday()
  // An earlier insurer may have paid for a pair that we don't know of.
  const isNewHere = firstDay !== undefined && getAge(firstDay, today) < 2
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
          <Text color="grey800">
            {t(
              frame.forKid
                ? 'eyewear:product.costAndCoverageDescriptionForKid'
                : 'eyewear:product.costAndCoverageDescription',
            )}
          </Text>
          {isNewHere && <Text color="grey800">{t('eyewear:product.earlierInsurer')}</Text>}
        </ProductSection>
      )}
    </VStack>
  )
}
