import type { ReactNode } from 'react'
import { Box, VStack } from '@/design-system'
import { useLanguage } from '@/foundation/texts'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useT } from '../../../typed'
import { elementsOf } from '../../help-center/sections/elements'
import { HelpSectionListContent } from '../../help-center/sections/HelpSectionListContent'
import { HelpContentItem } from '../../help/HelpContentItem'
import { PendingHelpPage } from '../../help/PendingHelpPage'
import { useAudienceTagsQuery, useHelpSection } from '../../help/queries'
import { isHelpCenterV2Enabled } from '../../help/rules'
import { ContactUsLink } from '../../help/support-chat/ContactUsLink'

interface Props {
  /** The store's section of the help center. */
  slug: string
  title: string
  /** The store's service buttons. */
  children: ReactNode
}

/** The help of one store: somebody to ask, then all articles of its section. */
export function StoreHelpPage({ slug, title, children }: Props) {
  const t = useT()
  const { isEnabled } = useFeatureFlags()
  const { helpSection, query } = useHelpSection(slug, useLanguage())
  const { userAudienceTags, isLoadingAudienceTags } = useAudienceTagsQuery()
  if (query.data === undefined || isLoadingAudienceTags)
    return <PendingPage queries={[query]} title={title} />
  if (!helpSection) return <PendingHelpPage slug={slug} query={query} page="help_section_contact" />

  return (
    <ScreenContainer title={title}>
      <VStack gap="$px16">
        {children}
        {isHelpCenterV2Enabled(isEnabled) ? (
          <VStack gap="$px40">
            <Box>
              {elementsOf(helpSection, userAudienceTags).map((item) => (
                <HelpContentItem key={item.slug} item={item} icon={item.icon} variant="default" />
              ))}
            </Box>
            <ContactUsLink
              page="helpCenter"
              display="interrogative-plimsy"
              title={t('helpCenter:helpSection.contactCare.title')}
              helpCenterContext={{ slugs: [slug], tag: helpSection.tag }}
            />
          </VStack>
        ) : (
          <HelpSectionListContent {...{ helpSection, userAudienceTags }} />
        )}
      </VStack>
    </ScreenContainer>
  )
}
