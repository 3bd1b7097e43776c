import { useSyncExternalStore } from 'react'
import { Keyboard } from 'react-native'
import { Box, HStack, ListItem, Screen, TextButton } from '@/design-system'
import { SearchInput } from '@/shared/common-mobile/search/SearchInput'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { observable } from '@/foundation/observable'
import { onSignOut } from '@/foundation/signOut'
import { ChatWithUs } from '../../../support/ChatWithUs'
import { useT, type EsScreen } from '../../../typed'
import { ContentNotice } from '../content/ContentNotice'
import { useCoverageContent } from '../content/useCoverageContent'
import { search, type CoverageSearchEntry } from './search'

/** What was typed outlasts the screen. It can tell of an illness, so it is never saved. */
const typed = observable('')
onSignOut(() => typed.set(''))

export default function CoverageSearchScreen({ navigation }: EsScreen<'CoverageSearchScreen'>) {
  const t = useT()
  const { trackEvent } = useTracking()
  const searchText = useSyncExternalStore(typed.subscribe, typed.get)
  const { data } = useCoverageContent()
  const searchResults = data ? search(searchText, data.categories.values(), data.topics.values()) : []
  const hasFoundNothing = Boolean(data && searchText.trim()) && !searchResults.length

  function setSearchText(text: string) {
    typed.set(text)
    if (text) trackEvent({ name: 'search_submitted', properties: { name: 'coverage', text } })
  }

  function clear() {
    setSearchText('')
    Keyboard.dismiss()
  }

  function cancel() {
    clear()
    navigation.goBack()
  }

  function openEntry(entry: CoverageSearchEntry) {
    if (entry.type === 'topic') navigation.navigate('CoverageDetailsScreen', { topicId: entry.topic.id })
    else navigation.navigate('CoverageSummaryScreen', { categoryId: entry.category.id })
  }

  return (
    <Screen.Container backgroundColor="white">
      <Screen.FixedContent edges={['top']}>
        <HStack gap="$px12" sx={{ alignItems: 'center', paddingHorizontal: '$px16', paddingBottom: '$px8' }}>
          <SearchInput
            autoFocus
            value={searchText}
            placeholder={t('app:coverage.search')}
            onChangeText={setSearchText}
            onPressCancel={clear}
            style={{ flex: 1 }}
          />
          <TextButton onPress={cancel}>{t('app:coverage.cancelSearch')}</TextButton>
        </HStack>
      </Screen.FixedContent>
      <Screen.ScrollView keyboardShouldPersistTaps="handled" onScrollBeginDrag={Keyboard.dismiss}>
        <Screen.Wrapper>
          <ContentNotice />
          <CoverageSearchResults entries={searchResults} onEntrySelected={openEntry} />
          {hasFoundNothing && (
            <Box role="status" aria-live="polite" sx={{ paddingTop: '$px32' }}>
              <ChatWithUs text={t('app:coverage.noResults')} />
            </Box>
          )}
        </Screen.Wrapper>
      </Screen.ScrollView>
    </Screen.Container>
  )
}

interface ResultsProps {
  entries: CoverageSearchEntry[]
  onEntrySelected(entry: CoverageSearchEntry): void
}

function CoverageSearchResults({ entries, onEntrySelected }: ResultsProps) {
  return entries.map((entry) => {
    const { id, title, emoji } = entry.type === 'topic' ? entry.topic : entry.category
    return (
      <ListItem
        key={`${entry.type}:${id}`}
        title={title}
        decorProps={{ type: 'emoji', visual: emoji, size: 'size24' }}
        onPress={() => onEntrySelected(entry)}
      />
    )
  })
}
