import { useEffect } from 'react'
import { VStack, Box } from '@/design-system'
import { useLanguage } from '@/foundation/texts'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT, type FrScreen } from '../../typed'
import { HelpContentItem } from '../help/HelpContentItem'
import { useHelpArticles } from '../help/queries'
import { createHelpContentElement } from '../help/rules'
import { ContactUsLink } from '../help/support-chat/ContactUsLink'

const viewed = {
  name: 'screen_viewed',
  properties: {
    content: 'HelpListShowSuggestedArticles',
    item: { origin_name: 'Help', origin_content: '' },
  },
}

export default function HelpListShowSuggestedArticlesScreen({
  route,
}: FrScreen<'HelpListShowSuggestedArticles'>) {
  const t = useT()
  const { trackEvent } = useTracking()
  useEffect(() => trackEvent(viewed), [trackEvent])
  const { helpArticles, query } = useHelpArticles(route.params?.slugs ?? [], useLanguage())
  const title = t('helpCenter:suggestedArticles.title')
  if (!helpArticles) return <PendingPage queries={[query]} title={title} />
  return (
    <ScreenContainer title={title}>
      <VStack gap="$px40">
        <Box>
          {helpArticles.map((fields) => (
            <HelpContentItem key={fields.slug} item={createHelpContentElement({ fields }, true)} />
          ))}
        </Box>
        <ContactUsLink
          page="helpCenter"
          display="interrogative-plimsy"
          title={t('helpCenter:helpSection.contactCare.title')}
        />
      </VStack>
    </ScreenContainer>
  )
}
