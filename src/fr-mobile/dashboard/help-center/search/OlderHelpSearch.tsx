import { memo, useDeferredValue, type ComponentProps, type ReactNode } from 'react'
import { Keyboard } from 'react-native'
import type { AudienceTags } from '@/api-sdk/fr/audienceTags'
import { VStack } from '@/design-system'
import { SearchInput } from '@/shared/common-mobile/search/SearchInput'
import { useMyCoverage } from '../../../policy/useMyCoverage'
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
      <Content
        hasText={useDeferredValue(Boolean(text))}
        isSearching={useDeferredValue(isSearching)}
        {...{ answer, retry, userAudienceTags }}
      >
        {children}
      </Content>
    </VStack>
  )
}

interface ContentProps extends Omit<ComponentProps<typeof SearchResult>, 'coverage' | 'Hits'> {
  hasText: boolean
  children: ReactNode
}

/** No key press draws it anew. */
const Content = memo(function Content({ hasText, children, ...search }: ContentProps) {
  const coverage = useMyCoverage()
  return hasText ? <SearchResult {...search} coverage={coverage} Hits={OlderHits} /> : children
})
