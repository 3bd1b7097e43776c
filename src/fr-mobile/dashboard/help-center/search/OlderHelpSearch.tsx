import { useDeferredValue, type ReactNode } from 'react'
import { Keyboard } from 'react-native'
import type { AudienceTags } from '@/api-sdk/fr/audienceTags'
import { VStack } from '@/design-system'
import { SearchInput } from '@/shared/common-mobile/search/SearchInput'
import { useT } from '../../../typed'
import { OlderHits } from './OlderHits'
import { SearchResult } from './SearchResult'
import { useHelpSearch } from './useHelpSearch'

interface Props {
  userAudienceTags: AudienceTags | undefined
  /** What shows while the box is empty. */
  children: ReactNode
}

/** The search of the older help center: a box, and what it finds in place of the children. */
export function OlderHelpSearch({ userAudienceTags, children }: Props) {
  const t = useT()
  const { text, ask, isSearching, answer, retry } = useHelpSearch()
  const hasText = useDeferredValue(Boolean(text))
  const isWaiting = useDeferredValue(isSearching)
  return (
    <VStack gap="$px16">
      <SearchInput
        placeholder={t('app:customSearchBox.v2.placeholder')}
        value={text}
        progress={isSearching}
        onChangeText={ask}
        onPressCancel={() => {
          ask('')
          Keyboard.dismiss()
        }}
      />
      {hasText ? (
        <SearchResult isSearching={isWaiting} {...{ answer, retry, userAudienceTags }} Hits={OlderHits} />
      ) : (
        children
      )}
    </VStack>
  )
}
