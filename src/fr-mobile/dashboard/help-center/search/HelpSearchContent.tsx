import { memo } from 'react'
import { VStack } from '@/design-system'
import { useLanguage } from '@/foundation/texts'
import { useHoldBack } from '@/shared/common-mobile/screens/useHoldBack'
import { useMyCoverage } from '../../../policy/useMyCoverage'
import { ActiveUserConversationAlert } from '../../help/contact/requests/ActiveUserConversationAlert'
import { useNumCareContacts } from '../../help/contact/requests/useNumCareContacts'
import { useHelpArticles } from '../../help/queries'
import { FrequentSearches } from './FrequentSearches'
import { RenderedResultView } from './RenderedResultView'
import { SearchResult } from './SearchResult'
import { SectionList, type RootProps } from './SectionList'
import { SuggestedArticles } from './SuggestedArticles'
import type { Answer } from './useHelpSearch'

interface Offer extends RootProps {
  suggestedArticlesSlugs: readonly string[]
  /** Which articles to suggest isn't known yet. */
  isSuggesting: boolean
}

interface Props extends Offer {
  view: 'sections' | 'frequentSearches' | 'results'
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
      {view === 'sections' && <Themes {...props} />}
    </VStack>
  )
})

/** They come together with what stands above them, which would push them away from the finger. */
function Themes({ rootSection, userAudienceTags, suggestedArticlesSlugs: slugs, isSuggesting }: Offer) {
  const articles = useHelpArticles(slugs, useLanguage()).query
  const requests = useNumCareContacts().totals
  const isHeldBack = useHoldBack(isSuggesting || articles.isLoading || requests.isLoading)
  if (isHeldBack) return null
  return (
    <>
      <SuggestedArticles slugs={slugs} />
      <SectionList rootSection={rootSection} userAudienceTags={userAudienceTags} />
    </>
  )
}
