/*
 * Loads a section and the member's audience tags, and hands both to the newer section page once
 * the section is there and the tags have stopped loading.
 */
import { useLanguage } from '@/foundation/texts'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import type { FrScreen } from '../../../typed'
import { PendingHelpPage } from '../../help/PendingHelpPage'
import { useAudienceTagsQuery, useHelpSection } from '../../help/queries'
import { HelpSectionContentV2 } from './HelpSectionContentV2'

export default function HelpSectionScreenV2({ route }: FrScreen<'HelpSectionV2'>) {
  const { slug = '', showLogout } = route.params ?? {}
  const { helpSection, query } = useHelpSection(slug, useLanguage())
  const { userAudienceTags, isLoadingAudienceTags } = useAudienceTagsQuery()
  if (!helpSection) return <PendingHelpPage slug={slug} query={query} page="help_section_contact" />
  if (isLoadingAudienceTags) return <LoadingScreenContainer />
  // Keyed by slug, the content mounts afresh when the route changes to another section, so state
  // held inside it isn't carried from one section to the next.
  return (
    <HelpSectionContentV2
      key={slug}
      helpSection={helpSection}
      userAudienceTags={userAudienceTags}
      showLogout={showLogout}
    />
  )
}
