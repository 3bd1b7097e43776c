import { memo } from 'react'
import type { AudienceTags } from '@/api-sdk/fr/audienceTags'
import { VStack } from '@/design-system'
import { useMyCoverage } from '../../../policy/useMyCoverage'
import type { HelpSection } from '../../help/content'
import { ActiveUserConversationAlert } from '../../help/contact/requests/ActiveUserConversationAlert'
import { FrequentSearches } from './FrequentSearches'
import { RenderedResultView } from './RenderedResultView'
import { SearchResult } from './SearchResult'
import { SectionList } from './SectionList'
import { SuggestedArticles } from './SuggestedArticles'
import type { Answer } from './useHelpSearch'

interface Props {
  view: 'sections' | 'frequentSearches' | 'results'
  rootSection: HelpSection
  userAudienceTags: AudienceTags | undefined
  suggestedArticlesSlugs: readonly string[]
  frequentSearches: readonly string[]
  answer: Answer | undefined
  isSearching: boolean
  retry(): Promise<void>
  onChooseFrequentSearch(text: string): void
}

/** What stands below the box. No key press draws it anew. */
export const HelpSearchContent = memo(function HelpSearchContent(props: Props) {
  const { view, answer, isSearching, retry, userAudienceTags } = props
  const coverage = useMyCoverage()
  return (
    <VStack gap="$px16">
      <ActiveUserConversationAlert />
      {view === 'frequentSearches' && (
        <FrequentSearches frequentSearches={props.frequentSearches} onChoose={props.onChooseFrequentSearch} />
      )}
      {view === 'results' && (
        <SearchResult
          {...{ coverage, answer, isSearching, retry, userAudienceTags }}
          Hits={RenderedResultView}
        />
      )}
      {view === 'sections' && (
        <>
          <SuggestedArticles slugs={props.suggestedArticlesSlugs} />
          <SectionList rootSection={props.rootSection} userAudienceTags={userAudienceTags} />
        </>
      )}
    </VStack>
  )
})
