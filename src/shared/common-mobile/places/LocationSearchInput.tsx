import { useState } from 'react'
import { useLatest } from '@/foundation/hooks'
import { Logger } from '@/foundation/logger'
import { useLanguage } from '@/foundation/texts'
import { SearchInput, type SearchInputProps } from '../search/SearchInput'
import { useAfterPause } from '../search/useAfterPause'
import { searchPlaces, type LocationSuggestion, type PlaceQuestion } from './searchPlaces'

/** Why a list is what it is: an empty one may mean any of the three. */
export type PlaceSearchOutcome = 'cleared' | 'answered' | 'failed'

interface Props
  extends
    Pick<SearchInputProps, 'placeholder' | 'iconVisual' | 'borderColor'>,
    Pick<PlaceQuestion, 'countries' | 'biasTowards' | 'maxResults'> {
  mapboxApiKey?: string
  initialSearchText?: string
  onSearchResults(places: LocationSuggestion[], outcome: PlaceSearchOutcome): void
}

export function LocationSearchInput({
  countries,
  biasTowards,
  maxResults,
  mapboxApiKey: apiKey,
  initialSearchText = '',
  onSearchResults,
  iconVisual = 'MapLocation',
  ...field
}: Props) {
  const language = useLanguage()
  const [text, setText] = useState(initialSearchText)
  // A record of its own for each edit, so that an answer knows whether it is still wanted.
  const [waiting, setWaiting] = useState(initialSearchText ? { searchText: initialSearchText } : undefined)
  const latest = useLatest(waiting)

  useAfterPause(waiting, 500, async (asked) => {
    const places = await searchPlaces({ ...asked, apiKey, countries, language, biasTowards, maxResults })
      // An error's message may quote the address of the request, and so the place.
      .catch((error: Error) => void Logger.info(`The place search failed: ${error.name}`))
    if (asked !== latest.current) return
    setWaiting(undefined)
    onSearchResults(places ?? [], places ? 'answered' : 'failed')
  })

  function type(next: string) {
    const searchText = next.trim()
    setText(next)
    setWaiting(searchText.length > 2 ? { searchText } : undefined)
    if (searchText.length <= 2) onSearchResults([], 'cleared')
  }

  return (
    <SearchInput
      {...field}
      autoFocus
      iconVisual={iconVisual}
      progress={!!waiting}
      value={text}
      onChangeText={type}
      onPressCancel={() => type('')}
      onSubmitEditing={() => type(text)}
    />
  )
}
