/*
 * Draws a bottom sheet with a group of pills for each filter section that has values on offer. It
 * keeps no choice of its own: a press builds a new record out of the `filters` it was given and
 * hands that to `onChange`, and the parent sends the result back in with a new product count. Each
 * press therefore takes effect at once, and the button in the footer has nothing left to apply, so
 * it just closes the sheet.
 */
import { useContactLensFiltersQuery, type ContactLensFilters } from '@/api-sdk/fr/contactLenses'
import { Button, HeadingNext, HStack, PillsSelector, TextButton, VStack } from '@/design-system'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { useT } from '../../../../typed'
import { InScreenBottomSheetModal } from '../../in-screen/InScreenBottomSheetModal'
import { formatManufacturer } from '../../../../shopping/lenses/formatManufacturer'
import { countFilters, FILTER_SECTIONS, NO_FILTERS, type FilterSection } from './filterProducts'

interface Props {
  isVisible: boolean
  filters: ContactLensFilters
  /** How many products these filters leave. */
  nbProducts: number
  /** Gets the whole new record at each press. */
  onChange(filters: ContactLensFilters): void
  onClose(): void
}

/** Narrows the store to what the member wears. */
export function ContactLensFiltersModal({ isVisible, filters, nbProducts, onChange, onClose }: Props) {
  const t = useT()
  const offered = useContactLensFiltersQuery()
  // A value with no text under its section's key is shown as a formatted maker's name instead, so
  // a new value still gets a label.
  const labelOf = (section: FilterSection, value: string) =>
    t.fromServer(`contactLens:filters.${section}.${value}`) ?? formatManufacturer(value)

  // With `labs` at ['a'], a press on 'b' gives ['a', 'b'], and a press on 'a' gives []. A new
  // value goes last, which matters because `filterProducts` lists its finds in the order of the
  // chosen values.
  function toggle(section: FilterSection, value: string) {
    const values = filters[section]
    // This must stay a copy: the arrays may be those of `NO_FILTERS`, which is shared, so changing
    // them in place would alter what "no filters" means everywhere.
    const others = values.filter((one) => one !== value)
    onChange({ ...filters, [section]: values.includes(value) ? others : [...values, value] })
  }

  return (
    <InScreenBottomSheetModal
      isVisible={isVisible}
      label={t('contactLens:filters.title')}
      onClose={onClose}
      footer={<Button onPress={onClose}>{t('contactLens:filters.show', { count: nbProducts })}</Button>}
    >
      <VStack gap="$px24" sx={{ paddingBottom: '$px24' }}>
        <HStack gap="$px16" sx={{ alignItems: 'center', justifyContent: 'space-between' }}>
          <HeadingNext level="h1" size="md">
            {t('contactLens:filters.title')}
          </HeadingNext>
          {countFilters(filters) > 0 && (
            <TextButton size="lg" onPress={() => onChange(NO_FILTERS)}>
              {t('contactLens:filters.clear')}
            </TextButton>
          )}
        </HStack>
        {!offered.data && <PendingSection queries={[offered]} />}
        {FILTER_SECTIONS.map(
          (section) =>
            offered.data &&
            offered.data[section].length > 0 && (
              <VStack key={section} gap="$px12">
                <HeadingNext level="h2" size="sm">
                  {t(`contactLens:filters.sections.${section}`)}
                </HeadingNext>
                <PillsSelector
                  wrap
                  size="md"
                  pills={offered.data[section].map((value) => ({
                    label: labelOf(section, value),
                    selected: filters[section].includes(value),
                    onPress: () => toggle(section, value),
                  }))}
                />
              </VStack>
            ),
        )}
      </VStack>
    </InScreenBottomSheetModal>
  )
}
