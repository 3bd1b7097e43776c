import { useState } from 'react'
import { listedSoFar } from '@/api-sdk/core'
import { useGetFrequentSearchesQuery, useSuggestedArticlesQuery } from '@/api-sdk/fr/help/center'
import { useLanguage } from '@/foundation/texts'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { frConfig } from '../../config'
import { PendingHelpPage } from '../help/PendingHelpPage'
import { useAudienceTagsQuery, useHelpSection } from '../help/queries'
import { isHelpCenterV2Enabled } from '../help/rules'
import { getLastVisitedScreens } from '../help/visitedScreens'
import { HelpRootSectionScreenV2 } from './HelpRootSectionScreenV2'
import { OlderRootSection } from './OlderRootSection'

const ROOT = frConfig.HELP_CENTER_ROOT_SECTION

export default function HelpScreen() {
  const { isEnabled } = useFeatureFlags()
  const { helpSection, query } = useHelpSection(ROOT, useLanguage())
  const { userAudienceTags, isLoadingAudienceTags } = useAudienceTagsQuery()
  const [screensBefore] = useState(getLastVisitedScreens)
  const suggestedArticles = useSuggestedArticlesQuery(screensBefore)
  const frequentSearches = useGetFrequentSearchesQuery()
  if (!helpSection) return <PendingHelpPage slug={ROOT} query={query} page="help_section_contact" />
  if (isLoadingAudienceTags) return <LoadingScreenContainer />

  const content = { rootSection: helpSection, userAudienceTags }
  if (!isHelpCenterV2Enabled(isEnabled)) return <OlderRootSection {...content} />
  return (
    <HelpRootSectionScreenV2
      {...content}
      suggestedArticlesSlugs={listedSoFar(suggestedArticles.data)}
      isSuggesting={suggestedArticles.isLoading}
      frequentSearches={listedSoFar(frequentSearches.data)}
    />
  )
}
