import { useDeferredValue, useState } from 'react'
import { Keyboard } from 'react-native'
import type { AudienceTags } from '@/api-sdk/fr/audienceTags'
import { VStack } from '@/design-system'
import { SearchInput } from '@/shared/common-mobile/search/SearchInput'
import { useT } from '../../../typed'
import { ActiveUserConversationAlert } from '../../help/contact/requests/ActiveUserConversationAlert'
import type { HelpSection } from '../../help/content'
import { FrequentSearches } from './FrequentSearches'
import { RenderedResultView } from './RenderedResultView'
import { SearchResult } from './SearchResult'
import { SectionList } from './SectionList'
import { SuggestedArticles } from './SuggestedArticles'
import { useHelpSearch } from './useHelpSearch'

interface Props {
  rootSection: HelpSection
  userAudienceTags: AudienceTags | undefined
  suggestedArticlesSlugs: readonly string[]
  frequentSearches: readonly string[]
}

/** All that the help center's first page shows below its title. */
export function HelpSearch({
  rootSection,
  userAudienceTags,
  suggestedArticlesSlugs,
  frequentSearches,
}: Props) {
  const t = useT()
  const { text, ask, isSearching, answer, retry } = useHelpSearch()
  // Whoever enters the box is first offered what others look for, even over results.
  const [isOffering, setIsOffering] = useState(false)
  const view = isOffering && frequentSearches.length ? 'frequentSearches' : text ? 'results' : 'sections'
  // The box shows a key at once. What stands below it may take longer.
  const shown = useDeferredValue(view)

  function change(next: string) {
    ask(next)
    setIsOffering(!next)
  }

  function cancel() {
    ask('')
    setIsOffering(false)
    Keyboard.dismiss()
  }

  function choose(frequentSearch: string) {
    change(frequentSearch)
    Keyboard.dismiss()
  }

  return (
    <VStack gap="$px16">
      <SearchInput
        placeholder={t('app:customSearchBox.v2.placeholder')}
        value={text}
        progress={isSearching}
        alwaysShowCancel={isOffering}
        onChangeText={change}
        onFocus={() => setIsOffering(true)}
        onPressCancel={cancel}
      />
      <ActiveUserConversationAlert />
      {shown === 'frequentSearches' && <FrequentSearches {...{ frequentSearches }} onChoose={choose} />}
      {shown === 'results' && (
        <SearchResult {...{ answer, retry, userAudienceTags }} Hits={RenderedResultView} />
      )}
      {shown === 'sections' && (
        <>
          <SuggestedArticles slugs={suggestedArticlesSlugs} />
          <SectionList {...{ rootSection, userAudienceTags }} />
        </>
      )}
    </VStack>
  )
}
