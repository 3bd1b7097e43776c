import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useFrNavigation, useT } from '../../../typed'
import type { SectionProps } from '../sections/elements'
import { HelpListItem } from '../sections/HelpListItem'
import { HelpSectionListContent } from '../sections/HelpSectionListContent'
import { HelpSectionContent } from '../sections/HelpSectionContent'

/** Above its articles, the way to send what a past care calls for. */
export function PastCareSection({ helpSection, userAudienceTags }: SectionProps) {
  const t = useT()
  const navigation = useFrNavigation()
  const { trackEvent } = useTracking()
  function sendDocuments() {
    navigation.navigate('PostCareActionsV2')
    trackEvent({ name: 'button_clicked', properties: { name: 'post_care_actions' } })
  }
  return (
    <HelpSectionContent helpSection={helpSection}>
      <HelpListItem title={t('app:pastCareSection.title')} icon="Piggy" onPress={sendDocuments} />
      <HelpSectionListContent helpSection={helpSection} userAudienceTags={userAudienceTags} />
    </HelpSectionContent>
  )
}
