import { useEffect, useEffectEvent, useImperativeHandle, useRef, type ReactNode, type Ref } from 'react'
import { ScrollView, View } from 'react-native'
import { useReducedMotion } from '@/design-system'
import { inBrowser, useSnappingRow } from '@/shared/common-mobile/screens/useSnappingRow'
import { useCoverageAhead } from '../../../policy/useMyCoverage'
import { useT } from '../../../typed'
import { HealthProfessionalSearchResultCard } from './HealthProfessionalSearchResultCard'
import type { HealthProfessionalSearchResult } from './searchResults'

const INSET = 24
const WIDEST_PAGE = 420

export interface CarouselHandle {
  goToObjectId(objectId: string): void
}

interface Props {
  ref: Ref<CarouselHandle>
  width: number
  results: HealthProfessionalSearchResult[]
  selectedId?: string
  /** A page before the results. */
  promotionalItem?: ReactNode
  onSelect(objectId: string): void
  onResultPress(result: HealthProfessionalSearchResult): void
}

export function HealthProfessionalSearchResultCarousel(props: Props) {
  const { ref, width, results, selectedId, promotionalItem, onSelect, onResultPress } = props
  const t = useT()
  const { healthCoverage } = useCoverageAhead()
  const animated = !useReducedMotion()
  const list = useRef<ScrollView>(null)
  const pageWidth = Math.min(width - 2 * INSET, WIDEST_PAGE)
  const pages = [...(promotionalItem ? [undefined] : []), ...results.map(({ objectId }) => objectId)]
  const offsetOf = (objectId: string) => pages.indexOf(objectId) * pageWidth

  useImperativeHandle(ref, () => ({
    goToObjectId(objectId) {
      if (pages.includes(objectId)) list.current?.scrollTo({ x: offsetOf(objectId), animated })
    },
  }))

  // New results start at the first page, unless the member has chosen a later one that is still among them.
  const showSelected = useEffectEvent(() => {
    const isLater = selectedId !== undefined && selectedId !== results[0]?.objectId
    list.current?.scrollTo({ x: isLater ? offsetOf(selectedId) : 0, animated: false })
  })
  const order = pages.join()
  useEffect(() => showSelected(), [order])

  const snapping = useSnappingRow(pageWidth, (place) => {
    const objectId = pages[place]
    if (objectId) onSelect(objectId)
  })

  const page = [{ width: pageWidth, padding: 4 }, inBrowser({ scrollSnapAlign: 'start' })]
  return (
    <ScrollView
      ref={list}
      role="group"
      aria-label={t('app:kivoMap.results')}
      {...snapping}
      style={inBrowser({ scrollSnapType: 'x mandatory', scrollPaddingLeft: INSET })}
      // The end leaves room for the last card to rest where the first one does.
      contentContainerStyle={{ paddingLeft: INSET, paddingRight: width - pageWidth - INSET }}
    >
      {promotionalItem && <View style={page}>{promotionalItem}</View>}
      {results.map((result) => (
        <View key={result.objectId} style={page}>
          <HealthProfessionalSearchResultCard
            {...{ result, healthCoverage }}
            isSelected={result.objectId === selectedId}
            onPress={() => onResultPress(result)}
          />
        </View>
      ))}
    </ScrollView>
  )
}
