import { useEffect, useEffectEvent, useRef, useState, type RefObject } from 'react'
import { useReducedMotion } from '@/design-system'
import { useLatest } from '@/foundation/hooks'
import { scaleRegion, type MapRegion } from '@/platform/mapRegion'
import type { MapHandle } from '@/platform/MapView'
import {
  getFullRegionFromVisibleRegion,
  getVisibleAlgoliaBoundingBoxFromFullRegion,
  type CoveredMap,
} from '@/shared/common-mobile/places/mapOverlay'
import { regionAround, regionReaching } from './regions'
import { useMapSearch, type MapQuestion } from './useMapSearch'

/** Keeps the map and its results together: a new centre moves the map, and each move searches its area. */
export function useCareMap(question: MapQuestion, map: RefObject<MapHandle | null>, measures: CoveredMap) {
  const { center } = question
  const { searchArea, searchAroundCenter, ...search } = useMapSearch(question)
  const duration = useReducedMotion() ? 1 : 1000
  const latestMeasures = useLatest(measures)
  const [region, setRegion] = useState(() => getFullRegionFromVisibleRegion(regionAround(center), measures))
  // Where the map is, or is on its way to.
  const latestRegion = useRef(region)
  // Until the search around a new centre has answered, the map may yet zoom out: its area isn't worth a search.
  const centering = useRef<object>(undefined)

  function goTo(next: MapRegion) {
    latestRegion.current = next
    map.current?.animateToRegion(next, duration)
  }

  const show = (visible: MapRegion) => goTo(getFullRegionFromVisibleRegion(visible, latestMeasures.current))

  const searchShownArea = (options?: { again: boolean }) =>
    searchArea(
      getVisibleAlgoliaBoundingBoxFromFullRegion(latestRegion.current, latestMeasures.current),
      options,
    )

  const startAtCenter = useEffectEvent(async () => {
    const attempt = (centering.current = {})
    show(regionAround(center))
    const found = await searchAroundCenter()
    if (attempt !== centering.current) return
    centering.current = undefined
    if (!found) return
    const wider = regionReaching(center, found[0]?.distance)
    if (wider) show(wider)
    await searchShownArea()
  })
  useEffect(() => void startAtCenter(), [center])

  return {
    ...search,
    region,
    onRegionChangeComplete(next: MapRegion) {
      latestRegion.current = next
      setRegion(next)
      if (!centering.current) void searchShownArea()
    },
    widen() {
      goTo(scaleRegion(latestRegion.current, 2))
      void searchShownArea()
    },
    retry: () => void searchShownArea({ again: true }),
  }
}
