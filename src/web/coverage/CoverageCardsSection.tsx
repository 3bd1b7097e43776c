import { VStack } from '@/design-system'
import { useResponsiveBreakpoints } from '@/design-system/web'
import { CarousselCoverageCards } from './CarousselCoverageCards'
import { SelectorCoverageCards, type CoverageCards } from './SelectorCoverageCards'
import { useT } from './useT'

/** What a product covers and what it doesn't: side by side on a wide window, else in strips. */
export function CoverageCardsSection({ coveredCards = [], notCoveredCards = [], footer }: CoverageCards) {
  const t = useT()
  const isNarrow = useResponsiveBreakpoints().lg
  if (!isNarrow) return <SelectorCoverageCards {...{ coveredCards, notCoveredCards, footer }} />
  return (
    <VStack gap="$px32">
      {coveredCards.length > 0 && (
        <CarousselCoverageCards title={t('esShared:coverage.what_is_covered')} cards={coveredCards} />
      )}
      {notCoveredCards.length > 0 && (
        <CarousselCoverageCards title={t('esShared:coverage.what_is_not_covered')} cards={notCoveredCards} />
      )}
      {footer}
    </VStack>
  )
}
