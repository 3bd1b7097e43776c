import { Box, Icon } from '@/design-system'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useFrNavigation, useT } from '../../../../typed'
import { EyewearBanner } from './EyewearBanner'

const GRADIENT = [
  'rgba(122, 240, 197, 0.12)',
  'rgba(131, 217, 226, 0.12)',
  'rgba(130, 192, 255, 0.12)',
  'rgba(255, 255, 255, 0.12)',
]

/** The way to the size guide, for whoever hasn't given a size yet. */
export function EyewearSearchBySizeBanner() {
  const t = useT()
  const navigation = useFrNavigation()
  const { trackEvent } = useTracking()

  function open() {
    trackEvent({ name: 'banner_clicked', properties: { name: 'eyewear_search_by_size' } })
    navigation.navigate('EyewearFindRightSizeStoryModal')
  }
  return (
    <EyewearBanner
      backgroundGradientColors={GRADIENT}
      visual={
        <Box sx={{ paddingHorizontal: '$px16', paddingTop: '$px16' }}>
          <Icon visual="Ruler" size="size32" variant="green-to-blue" />
        </Box>
      }
      title={t('eyewear:size.doubting')}
      text={t('eyewear:size.banner')}
      ctaType="Button"
      ctaLabel={t('eyewear:size.sizeGuideCTA')}
      onPress={open}
    />
  )
}
