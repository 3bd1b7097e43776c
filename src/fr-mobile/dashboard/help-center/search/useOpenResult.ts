import type { HealthGuaranteeV2 } from '@/api-sdk/fr/records/guarantee'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useFrNavigation } from '../../../typed'
import { useOpenHelpArticle } from '../../help/useOpenHelpArticle'

export function useOpenResult() {
  const navigation = useFrNavigation()
  const openHelpArticle = useOpenHelpArticle()
  const { trackEvent } = useTracking()
  const track = (type: 'help_article' | 'guarantee', name: string) =>
    trackEvent({
      name: 'search_result_clicked',
      properties: { name: 'help_center_search', item: { type, name } },
    })

  return {
    openArticle(slug: string) {
      track('help_article', slug)
      openHelpArticle(slug)
    },
    openGuarantee(healthGuarantee: HealthGuaranteeV2) {
      track('guarantee', healthGuarantee.name)
      navigation.navigate('HealthGuaranteeDetailV2', { healthGuarantee })
    },
  }
}
