import { useCallback, useRef, useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { MapView, type MapHandle } from '@/platform/MapView'
import type { LocationSuggestion } from '@/shared/common-mobile/places/searchPlaces'
import { useT } from '../../../typed'
import { getHealthProfessionalDisplayName } from '../professionalRules'
import { useOpticalNetwork } from '../useOpticalNetwork'
import {
  HealthProfessionalSearchResultCarousel,
  type CarouselHandle,
} from './HealthProfessionalSearchResultCarousel'
import { KivoMapDistanceCircle } from './KivoMapDistanceCircle'
import { KivoMapMarker } from './KivoMapMarker'
import { MapNotice } from './MapNotice'
import {
  PsychologistVideoCallBanner,
  shouldDisplayTherapyInAppPromotionalItem,
} from './PsychologistVideoCallBanner'
import { isRecommended } from './searchResults'
import { useCareMap } from './useCareMap'
import { useOpenSearchResult, type ResultPressConfiguration } from './useOpenSearchResult'

const CAROUSEL_HEIGHT = 98
const CAROUSEL_BOTTOM = 36
const BARS_HEIGHT = 124

interface Props {
  tag?: string
  searchOpticalNetwork?: boolean
  place?: LocationSuggestion
  onResultPressConfiguration?: ResultPressConfiguration
}

export function CareMap({ tag, searchOpticalNetwork, place, onResultPressConfiguration }: Props) {
  const t = useT()
  const window = useWindowDimensions()
  const insets = useSafeAreaInsets()
  const [size, setSize] = useState({ width: window.width, height: window.height - insets.top - BARS_HEIGHT })
  const bottom = CAROUSEL_BOTTOM + insets.bottom
  const offsetPx = { top: 10, left: 10, right: 10, bottom: CAROUSEL_HEIGHT + bottom + 10 }

  const map = useRef<MapHandle>(null)
  const carousel = useRef<CarouselHandle>(null)
  const center = place?.coordinates
  const careMap = useCareMap({ tag, searchOpticalNetwork, center }, map, { ...size, offsetPx })
  const { results, selectedId, select, region } = careMap
  const [initialRegion] = useState(region)
  const { isPartOfOpticalNetwork } = useOpticalNetwork()
  const openResult = useOpenSearchResult('card', onResultPressConfiguration)
  const hasBanner = shouldDisplayTherapyInAppPromotionalItem(tag)

  const onMarkerPress = useCallback(
    (objectId: string) => {
      select(objectId)
      carousel.current?.goToObjectId(objectId)
    },
    [select],
  )

  return (
    <View
      style={styles.area}
      // In a browser, a screen that lies below another is measured as empty.
      onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && layout.height > 0 && setSize(layout)}
    >
      <MapView
        ref={map}
        label={t('app:kivoMap.map')}
        initialRegion={initialRegion}
        onRegionChangeComplete={careMap.onRegionChangeComplete}
      >
        {place && <KivoMapDistanceCircle center={place.coordinates} currentMapRegion={region} />}
        {place && <KivoMapMarker id={place.id} label={place.label} coordinates={place.coordinates} />}
        {results.map(
          (result) =>
            result.geoloc && (
              <KivoMapMarker
                key={result.objectId}
                id={result.objectId}
                label={t('app:kivoMap.marker', {
                  name: getHealthProfessionalDisplayName({ name: result.displayName }) ?? '',
                })}
                coordinates={result.geoloc}
                isSelected={result.objectId === selectedId}
                isRecommended={isRecommended(result)}
                isInKivoNetwork={isPartOfOpticalNetwork(result.displayName)}
                onPress={onMarkerPress}
              />
            ),
        )}
      </MapView>
      <View style={[styles.foot, { bottom }]}>
        <View role="status" aria-live="polite">
          <MapNotice {...careMap} />
        </View>
        {(results.length > 0 || hasBanner) && (
          <HealthProfessionalSearchResultCarousel
            {...{ results, selectedId }}
            ref={carousel}
            width={size.width}
            promotionalItem={hasBanner && <PsychologistVideoCallBanner />}
            onSelect={select}
            onResultPress={openResult}
          />
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  foot: { position: 'absolute', left: 0, right: 0 },
})
