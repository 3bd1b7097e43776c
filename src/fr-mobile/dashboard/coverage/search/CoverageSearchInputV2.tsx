import { useEffect, useMemo, useState } from 'react'
import { Keyboard } from 'react-native'
import type { HealthGuaranteeV2 } from '@/api-sdk/fr/records/guarantee'
import { Button, HStack, ListHeader } from '@/design-system'
import { SearchInput } from '@/shared/common-mobile/search/SearchInput'
import { useAfterPause } from '@/shared/common-mobile/search/useAfterPause'
import { useBackEndsSearch } from '@/shared/common-mobile/search/useBackEndsSearch'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useLatest } from '@/foundation/hooks'
import { useT } from '../../../typed'
import { filterGuarantees } from './filterGuarantees'

const PAUSE = 400

interface Props {
  /** While they load, a search waits for them. */
  healthGuarantees: HealthGuaranteeV2[] | undefined
  /** The text of a link. */
  coverageSearchQuery?: string
  frequentSearches: string[]
  /** Without the spaces around it. */
  onSearchTextChange(text: string): void
  setFilteredGuarantees(matches: HealthGuaranteeV2[]): void
}

export function CoverageSearchInputV2(props: Props) {
  const { healthGuarantees, coverageSearchQuery, frequentSearches } = props
  const t = useT()
  const { trackEvent } = useTracking()
  const [asked, setAsked] = useState<{ text: string; fromSuggestedKeyword?: boolean }>({ text: '' })

  function ask(text: string, fromSuggestedKeyword?: boolean) {
    setAsked({ text, fromSuggestedKeyword })
    props.onSearchTextChange(text.trim())
  }

  const latestAsk = useLatest(ask)
  useEffect(() => {
    if (coverageSearchQuery) latestAsk.current(coverageSearchQuery)
  }, [coverageSearchQuery, latestAsk])

  const search = useMemo(
    () => (healthGuarantees && asked.text.trim() ? { ...asked, guarantees: healthGuarantees } : null),
    [asked, healthGuarantees],
  )
  useAfterPause(search, PAUSE, ({ guarantees, text, fromSuggestedKeyword }) => {
    const matches = filterGuarantees(guarantees, text)
    props.setFilteredGuarantees(matches)
    const properties = { name: 'coverage_search', text }
    const item = { from_suggested_keyword: fromSuggestedKeyword }
    trackEvent({
      name: 'search_submitted',
      properties: { ...properties, number_results: matches.length, item },
    })
    if (!matches.length) trackEvent({ name: 'search_no_result_returned', properties })
  })

  function cancel() {
    ask('')
    Keyboard.dismiss()
  }
  useBackEndsSearch(Boolean(asked.text), cancel)

  return (
    <>
      <SearchInput
        placeholder={t('coverageTable:search.placeHolder')}
        value={asked.text}
        onChangeText={(text) => ask(text, false)}
        onPressCancel={cancel}
      />
      {frequentSearches.length > 0 && (
        <>
          <ListHeader title={t('coverageTable:search.frequentSearches.title')} />
          <HStack gap="$px8" sx={{ flexWrap: 'wrap' }}>
            {frequentSearches.map((text) => (
              <Button key={text} variant="secondary" size="sm" onPress={() => ask(text, true)}>
                {text}
              </Button>
            ))}
          </HStack>
        </>
      )}
    </>
  )
}
