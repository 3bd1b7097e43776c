import { Box, ListItem } from '@/design-system'
import { useStoredBoolean } from '@/foundation/stored'
import { useLanguage } from '@/foundation/texts'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { useIsDebugMode } from '../../../../developer/useIsDebugMode'
import type { FrScreen } from '../../../../typed'
import { HelpSectionContent } from '../../../help-center/sections/HelpSectionContent'
import { HelpSectionListContent } from '../../../help-center/sections/HelpSectionListContent'
import { HelpArticleView } from '../../../help/HelpArticleView'
import { PendingHelpPage } from '../../../help/PendingHelpPage'
import { useAudienceTagsQuery, useHelpArticle, useHelpSection } from '../../../help/queries'
import { BYPASS_KEY } from '../useEyeProfile'

const SECTION = 'eyecare-acuity'

/** One article, or all that there are on the test. */
export default function HelpScreen({ route }: FrScreen<'AcuityHelp'>) {
  const slug = route.params?.slug
  const language = useLanguage()
  const { helpArticle, query: articleQuery } = useHelpArticle(slug, language)
  const { helpSection, query } = useHelpSection(SECTION, language)
  const { userAudienceTags, isLoadingAudienceTags } = useAudienceTagsQuery()

  if (helpArticle) return <HelpArticleView helpArticle={helpArticle} />
  if (articleQuery.isLoading || isLoadingAudienceTags) return <LoadingScreenContainer />
  if (!helpSection) return <PendingHelpPage slug={SECTION} query={query} page="help_section_contact" />
  return (
    <HelpSectionContent helpSection={helpSection}>
      <HelpSectionListContent helpSection={helpSection} userAudienceTags={userAudienceTags} />
      <StaffSwitches />
    </HelpSectionContent>
  )
}

/** Once the last one is off, only a developer can bring them back. */
function StaffSwitches() {
  const isDebugMode = useIsDebugMode()
  const [isBypassed = false, setIsBypassed] = useStoredBoolean(BYPASS_KEY)
  const [showsDebug = false, setShowsDebug] = useStoredBoolean('ACUITY_DEBUG')
  if (!isDebugMode && !showsDebug) return null
  return (
    <Box>
      <ListItem
        title="Bypass stored medical profile"
        decorProps={{ type: 'icon', visual: 'BookHeart' }}
        optionProps={{ type: 'switch', value: isBypassed, onChange: setIsBypassed }}
      />
      <ListItem
        title="Show debug"
        decorProps={{ type: 'icon', visual: 'Wrench' }}
        optionProps={{ type: 'switch', value: showsDebug, onChange: setShowsDebug }}
      />
    </Box>
  )
}
