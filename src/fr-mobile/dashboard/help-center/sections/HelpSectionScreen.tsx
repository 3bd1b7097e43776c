/*
 * Opens a help section by its slug and picks what to draw for it. The section has to be there
 * first, then the audience tags have to settle; after that a few slugs lead to content of their
 * own and the rest get the general list. The trail from the route is provided through context,
 * where the list reads it and extends it for the next page.
 */
import { Box } from '@/design-system'
import { useLanguage } from '@/foundation/texts'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import type { FrScreen } from '../../../typed'
import { PendingHelpPage } from '../../help/PendingHelpPage'
import { useAudienceTagsQuery, useHelpSection } from '../../help/queries'
import { EyewearInfoCenter } from '../eyewear/EyewearInfoCenter'
import { EYEWEAR_SECTION } from '../eyewear/media'
import { CareEventsSection } from '../my-care/CareEventsSection'
import { DocumentsSection } from '../my-care/DocumentsSection'
import { PastCareSection } from '../my-care/PastCareSection'
import { HelpSectionBreadcrumbs } from './breadcrumbs'
import { HelpSectionContent } from './HelpSectionContent'
import { HelpSectionListContent } from './HelpSectionListContent'

/** A section of the older help center. Some answer with the member's own claims and documents. */
export default function HelpSectionScreen({ route }: FrScreen<'HelpSection'>) {
  const { slug = '', showLogout, parentSections } = route.params ?? {}
  const { helpSection, query } = useHelpSection(slug, useLanguage())
  const { userAudienceTags, isLoadingAudienceTags } = useAudienceTagsQuery()
  // Loading, failure and an unknown slug all end here, so the code below can rely on a section.
  if (!helpSection) return <PendingHelpPage slug={slug} query={query} page="help_section_contact" />
  // Waiting keeps the list from being filtered before the tags are known. If they are still
  // undefined once loading ends, the page is drawn all the same.
  if (isLoadingAudienceTags) return <LoadingScreenContainer />

  // This return and the next come before the breadcrumbs provider, so the trail doesn't reach
  // these two through it.
  if (slug === 'je-ne-comprends-pas-un-remboursement') return <CareEventsSection content={slug} />
  if (slug === 'jai-un-probleme-avec-un-document') return <DocumentsSection content={slug} />
  const content = { helpSection, userAudienceTags }
  return (
    <HelpSectionBreadcrumbs value={parentSections}>
      {slug === 'un-soin-passe' ? (
        <PastCareSection {...content} />
      ) : (
        <HelpSectionContent helpSection={helpSection} showLogout={showLogout}>
          {slug === EYEWEAR_SECTION && (
            <Box sx={{ marginBottom: '$px16' }}>
              <EyewearInfoCenter />
            </Box>
          )}
          <HelpSectionListContent {...content} />
        </HelpSectionContent>
      )}
    </HelpSectionBreadcrumbs>
  )
}
