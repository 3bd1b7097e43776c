import { useState } from 'react'
import { Keyboard } from 'react-native'
import { useLatest } from '@/foundation/hooks'
import { SearchInput, type SearchInputProps } from './SearchInput'
import { useAfterPause } from './useAfterPause'

const PAUSE_MS = 500

interface Props<Item> extends Omit<SearchInputProps, 'ref'> {
  searchClient: { search(query: string, filters?: string): Promise<Item[] | null> }
  filters?: string
  /** Null for an empty field, and for a search that has failed. */
  onSearchResults(results: Item[] | null): void
  /** Follows the null of a failure. */
  onSearchFailed?(retry: () => Promise<void>): void
  onSearchTextChanged?(text: string): void
  searchInputRef?: SearchInputProps['ref']
  allowEmptySearch?: boolean
  /** With `allowEmptySearch`: searches once before anything is typed. */
  withInitialSearch?: boolean
}

/** Each change makes a new one, by which a late answer is told from the one that counts. */
type Question = { text: string }

/** A field that searches an index after a pause in the typing. */
export function DoctorSearchInput<Item>({
  searchClient,
  filters,
  onSearchResults,
  onSearchFailed,
  onSearchTextChanged,
  searchInputRef,
  allowEmptySearch,
  withInitialSearch,
  ...field
}: Props<Item>) {
  const [question, setQuestion] = useState<Question | undefined>(withInitialSearch ? { text: '' } : undefined)
  const [running, setRunning] = useState<Question>()
  const latest = useLatest(question)

  async function search(asked: Question) {
    setRunning(asked)
    const results = await searchClient.search(asked.text, filters)
    if (latest.current !== asked) return
    setRunning(undefined)
    onSearchResults(results)
    if (!results) onSearchFailed?.(() => search(asked))
  }
  useAfterPause(question?.text || allowEmptySearch ? question : undefined, PAUSE_MS, search)

  function change(text: string) {
    setQuestion({ text })
    if (!text && !allowEmptySearch) onSearchResults(null)
    onSearchTextChanged?.(text)
  }

  return (
    <SearchInput
      {...field}
      ref={searchInputRef}
      value={question?.text ?? ''}
      progress={running !== undefined && running === question}
      onChangeText={change}
      onPressCancel={() => {
        change('')
        Keyboard.dismiss()
      }}
    />
  )
}
