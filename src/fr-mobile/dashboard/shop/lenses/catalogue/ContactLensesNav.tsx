/*
 * Puts the store together: a header with the allowance, search, scanner and filters, then the
 * products, then a footer. What is listed comes from one of two sources, a `kind` given by a link
 * or the member's `filters`, and the kind wins as long as it matches something. The filter sheet
 * is drawn beside the list and gets the count of what is listed now. Any change made in it drops
 * the kind, so the filters take over from then on.
 */
import { useMemo, useState } from 'react'
import { listedSoFar } from '@/api-sdk/core'
import { useContactLensProductsQuery } from '@/api-sdk/fr/contactLenses'
import { Box, Button, EmptyPlaceholder, HStack, IconButton, Pill, Screen, VStack } from '@/design-system'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { useFrNavigation, useT } from '../../../../typed'
import { QuantityBadge } from '../../QuantityBadge'
import { useKeptChoice } from '../../useKeptChoice'
import { useMemberCartAndRemainingForfait } from '../../../../shopping/lenses/prices'
import { ContactLensFiltersModal } from './ContactLensFiltersModal'
import { countFilters, filterProducts, NO_FILTERS } from './filterProducts'
import { ForfaitBanner } from './ForfaitBanner'
import { ProductList } from './ProductList'

/** The last line can be scrolled out from under the chat's button. */
const CHAT_BUTTON_ROOM = 96

/** The store for contact lenses. `storeFeature` is a kind of product, which it then shows alone. */
export default function ContactLensesNav({ storeFeature }: { storeFeature?: string }) {
  const t = useT()
  const navigation = useFrNavigation()
  const products = useContactLensProductsQuery()
  const { queries, currentRemainingForfaitAmount } = useMemberCartAndRemainingForfait()
  // The link gives the starting value alone. The member can then take the kind off, and a later
  // change of `storeFeature` wouldn't bring it back.
  const [kind, setKind] = useState(storeFeature)
  const [filters, setFilters] = useKeptChoice(
    'contactLenses',
    NO_FILTERS,
    storeFeature ? NO_FILTERS : undefined,
  )
  const [isFiltering, setIsFiltering] = useState(false)
  // Counts chosen values, not sections: two durations and one lab make 3 on the badge.
  const nbFilters = countFilters(filters)

  // Empty both when no kind is set and when no product has it, so its length alone tells whether a
  // kind is in force. The test looks for part of the type: 'contact_lens' would keep
  // 'contact_lens_daily' and 'contact_lens_monthly' alike.
  const ofKind = useMemo(
    () => (kind ? listedSoFar(products.data).filter(({ type }) => type.includes(kind)) : []),
    [products.data, kind],
  )
  // While a kind is in force the filters are left out altogether, even if the badge counts some.
  // An unknown kind falls through to the filters and so doesn't leave the page empty.
  const found = useMemo(
    // A link may name a kind that nobody sells.
    () => (ofKind.length ? ofKind : filterProducts(listedSoFar(products.data), filters)),
    [products.data, ofKind, filters],
  )

  // The amount is compared with undefined because 0 is a real answer: a member who has used up the
  // allowance must still get the store. This return has to stay below the hooks, which must run in
  // the same order at each render.
  if (!products.data || currentRemainingForfaitAmount === undefined)
    return (
      <Screen.ScrollView>
        <Screen.Wrapper style={{ paddingTop: 16 }}>
          <PendingSection queries={[products, ...queries]} />
        </Screen.Wrapper>
      </Screen.ScrollView>
    )

  // The pill for the kind depends on `ofKind` and not on `kind`, so a link to a kind that nobody
  // sells shows no pill. A press on it unsets the kind, and the list goes back to the filters.
  const header = (
    <Screen.Wrapper>
      <VStack gap="$px16" sx={{ paddingVertical: '$px16' }}>
        <ForfaitBanner
          onLearnMorePress={() => navigation.navigate('KivoShopHelp', { slug: 'contact-lens-forfait' })}
        />
        <HStack gap="$px8" sx={{ alignItems: 'center', flexWrap: 'wrap' }}>
          <Box sx={{ flexGrow: 1 }}>
            <Button
              variant="secondary"
              icon="MagnifyingGlass"
              onPress={() => navigation.navigate('ContactLensSearch')}
            >
              {t('contactLens:catalogue.search')}
            </Button>
          </Box>
          <IconButton
            size="lg"
            variant="secondary"
            visual="Camera"
            accessibilityLabel={t('contactLens:catalogue.scan')}
            onPress={() => navigation.navigate('ContactLensBarcodeScannerModal')}
          />
          <Box>
            <IconButton
              size="lg"
              variant="secondary"
              visual="Levers"
              accessibilityLabel={
                nbFilters
                  ? t('contactLens:catalogue.filtered', { count: nbFilters })
                  : t('contactLens:filters.title')
              }
              onPress={() => setIsFiltering(true)}
            />
            {nbFilters > 0 && <QuantityBadge quantity={nbFilters} offset={-4} />}
          </Box>
        </HStack>
        {ofKind.length > 0 && (
          <HStack>
            <Pill
              size="md"
              selected
              icon="Close"
              label={
                t.fromServer(`contactLens:catalogue.kind.${kind}`) ?? t('contactLens:catalogue.kind.other')
              }
              onPress={() => setKind(undefined)}
            />
          </HStack>
        )}
      </VStack>
    </Screen.Wrapper>
  )

  // The list can be empty only when no kind is in force, since a kind that matches nothing isn't
  // used. That is why the button in the empty message resets the filters and leaves the kind
  // alone.
  return (
    <>
      <ProductList
        products={found}
        header={header}
        footer={
          <Screen.Wrapper style={{ paddingBottom: CHAT_BUTTON_ROOM }}>
            {found.length === 0 && (
              <EmptyPlaceholder
                icon={{ visual: 'MagnifyingGlass' }}
                title={t('contactLens:filters.nothing.title')}
                subtitle={t('contactLens:filters.nothing.subtitle')}
              >
                <Button size="sm" onPress={() => setFilters(NO_FILTERS)}>
                  {t('contactLens:filters.clear')}
                </Button>
              </EmptyPlaceholder>
            )}
            <Button
              size="sm"
              variant="flat"
              onPress={() =>
                navigation.navigate('ContactLensCatalogFeedback', { context: 'contact_lens_catalog' })
              }
            >
              {t('contactLens:catalogue.remark')}
            </Button>
          </Screen.Wrapper>
        }
      />
      <ContactLensFiltersModal
        isVisible={isFiltering}
        filters={filters}
        nbProducts={found.length}
        onChange={(next) => {
          // Both states change in the same press, so they are drawn together. Without the second,
          // the kind would go on winning and the pills in the sheet would seem to do nothing.
          setFilters(next)
          setKind(undefined)
        }}
        onClose={() => setIsFiltering(false)}
      />
    </>
  )
}
