/*
 * Shows a search field over the whole catalogue, which it loads once and then searches on the
 * phone. What is typed lives in two states: `text` follows the field at each key press, and
 * `query` follows after a pause and is what the results are found with. Clearing the field or
 * pressing a suggestion sets both together, so neither waits for the pause. Suggestions show just
 * while the field is empty.
 */
import { memo, useMemo, useState } from 'react'
import { listedSoFar } from '@/api-sdk/core'
import {
  useContactLensProductsQuery,
  useContactLensSearchSuggestionsQuery,
  type ContactLensProduct,
} from '@/api-sdk/fr/contactLenses'
import { Box, Button, EmptyPlaceholder, PillsSelector, Screen, Spacer } from '@/design-system'
import { WhenLoaded } from '@/shared/common-mobile/screens/PendingPage'
import { SearchInput } from '@/shared/common-mobile/search/SearchInput'
import { useAfterPause } from '@/shared/common-mobile/search/useAfterPause'
import { useFrNavigation, useT } from '../../../../typed'
import { ProductList } from './ProductList'
import { createSearch } from './searchProducts'

/**
 * Milliseconds. A longer pause spares more searches, but makes the results lag further behind the
 * field.
 */
const PAUSE_MS = 200

/** Finds lenses and solutions by their name or maker. */
export default function ContactLensSearchScreen() {
  return (
    <WhenLoaded query={useContactLensProductsQuery()}>
      {(products) => <Search products={products} />}
    </WhenLoaded>
  )
}

function Search({ products }: { products: ContactLensProduct[] }) {
  const t = useT()
  const [text, setText] = useState('')
  // While somebody types, a key press draws nothing but the field.
  const [query, setQuery] = useState('')
  useAfterPause(text, PAUSE_MS, setQuery)
  // The page doesn't wait for the suggestions, so their data may still be undefined here.
  const suggestions = listedSoFar(useContactLensSearchSuggestionsQuery().data)

  // An empty field empties the query at once. Otherwise the old results would stay under the
  // suggestions until the pause is over.
  function type(next: string) {
    setText(next)
    if (!next) setQuery('')
  }
  // Both are set in one go. When the pause then ends, it sets the query to the value it already
  // has, which changes nothing.
  function searchFor(suggestion: string) {
    setText(suggestion)
    setQuery(suggestion)
  }
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={t('contactLens:catalogue.search')} leftItem={<Screen.BackButton />} />
      <Screen.Wrapper style={{ paddingVertical: 8 }}>
        <SearchInput
          autoFocus
          placeholder={t('contactLens:search.placeholder')}
          value={text}
          onChangeText={type}
          onPressCancel={() => type('')}
        />
      </Screen.Wrapper>
      {!text && (
        <Box sx={{ paddingVertical: '$px8' }}>
          <PillsSelector
            size="md"
            pills={suggestions.map((label) => ({ label, onPress: () => searchFor(label) }))}
          />
        </Box>
      )}
      <Results products={products} query={query} />
    </Screen.Container>
  )
}

/**
 * The memo is what makes the second state pay off: `Search` draws again at each key press, but
 * while `products` and `query` stay the same this part is skipped.
 */
const Results = memo(function Results(props: { products: ContactLensProduct[]; query: string }) {
  const { products, query } = props
  const t = useT()
  const navigation = useFrNavigation()
  // The searchable text of the products is prepared once for each list, then reused for every
  // query.
  const search = useMemo(() => createSearch(products), [products])
  const found = useMemo(() => search(query), [search, query])
  // A blank query finds nothing, yet nobody has searched, so it gets an empty list and not the
  // message. With '  ' the list is shown; with 'xyz' and no match, the message and the way to the
  // scanner.
  if (found.length || !query.trim()) return <ProductList products={found} header={<Spacer size="$px8" />} />
  return (
    <Screen.ScrollView>
      <Box role="status">
        <EmptyPlaceholder
          icon={{ visual: 'MagnifyingGlass' }}
          title={t('contactLens:search.nothing.title')}
          subtitle={t('contactLens:search.nothing.subtitle')}
        >
          <Button
            size="sm"
            variant="secondary"
            onPress={() => navigation.navigate('ContactLensBarcodeScannerModal')}
          >
            {t('contactLens:catalogue.scan')}
          </Button>
        </EmptyPlaceholder>
      </Box>
    </Screen.ScrollView>
  )
})
