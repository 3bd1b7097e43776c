import { useCallback, useMemo, type ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import type { EyewearFrame, EyewearTestimonial } from '@/api-sdk/fr/glasses'
import type { EyewearUserEligibility } from '@/api-sdk/fr/eyewear'
import { Screen, screenHorizontalPadding } from '@/design-system'
import { EyewearEligibilityBanner } from '../eligibility/EyewearEligibilityBanner'
import { useHearts } from '../frame/useHearts'
import { EyewearCatalogTestimonial } from '../prompts/EyewearCatalogTestimonial'
import { EyewearSearchBySizeBanner } from '../prompts/EyewearSearchBySizeBanner'
import type { CampaignsByFrameId } from './campaigns'
import { EyewearCatalogFrame } from './EyewearCatalogFrame'
import { getCatalogSections, isPromoted, type CatalogSection } from './getCatalogSections'
import type { FrameGroups } from './groups'

/** Functions that stay the same from one render to the next, or all rows are drawn again. */
interface Pressed {
  onFramePress(frame: EyewearFrame): void
  onTestimonialPress?(testimonial: EyewearTestimonial): void
}

interface Props extends Pressed {
  frames: readonly EyewearFrame[]
  groups: FrameGroups
  campaignsByFrameId: CampaignsByFrameId
  eligibility?: EyewearUserEligibility
  testimonials?: readonly EyewearTestimonial[]
  withSearchBySizeBanner?: boolean
  withFavorite?: boolean
  withEligibility?: boolean
  /** They scroll with the frames. */
  header?: ReactElement
  footer?: ReactElement
  /** How much of the list has been seen, from 0 to 1. */
  onScroll?(seen: { scrollPercent: number }): void
}

/** Frames two by two, with what stands between them. It recycles its rows. */
export function EyewearCatalog(props: Props) {
  const { frames, groups, campaignsByFrameId, eligibility, testimonials, header, footer, onScroll } = props
  const { withSearchBySizeBanner, withFavorite = false, withEligibility } = props
  const { onFramePress, onTestimonialPress } = props
  const sections = useMemo(
    () => getCatalogSections({ frames, eligibility, testimonials, withEligibility, withSearchBySizeBanner }),
    [frames, eligibility, testimonials, withEligibility, withSearchBySizeBanner],
  )
  const { favoriteIds, toggle } = useHearts({ enabled: withFavorite })
  const renderItem = useCallback(
    ({ item }: { item: CatalogSection }) =>
      item.type === 'frames' ? (
        <FrameRow
          row={item.frames}
          {...{ groups, campaignsByFrameId, favoriteIds, onFramePress }}
          onHeartPress={toggle}
        />
      ) : (
        <View style={styles.section}>
          {item.type === 'testimonial' && (
            <EyewearCatalogTestimonial
              testimonial={item.testimonial}
              onPress={canOpen(item.testimonial, frames) ? onTestimonialPress : undefined}
            />
          )}
          {item.type === 'eligibility_banner' && <EyewearEligibilityBanner />}
          {item.type === 'search_by_size_banner' && <EyewearSearchBySizeBanner />}
        </View>
      ),
    [frames, groups, campaignsByFrameId, favoriteIds, toggle, onFramePress, onTestimonialPress],
  )
  return (
    <Screen.FlashList
      data={sections}
      keyExtractor={({ type }, index) => `${type}_${index}`}
      getItemType={({ type }) => type}
      showsVerticalScrollIndicator={false}
      // A browser would keep twice as many rows in the page as the screen shows.
      drawDistance={200}
      maxItemsInRecyclePool={3}
      maintainVisibleContentPosition={STAYS_PUT}
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      onScroll={onScroll}
      renderItem={renderItem}
    />
  )
}

// Or the list would scroll away from what a filter brings back above its rows.
const STAYS_PUT = { disabled: true }

/** Not one that is sold out, or that a filter has taken away. */
const canOpen = (testimonial: EyewearTestimonial, frames: readonly EyewearFrame[]) =>
  frames.some(({ id, status }) => id === testimonial.frame.id && status === 'available')

interface RowProps extends Pick<Props, 'groups' | 'campaignsByFrameId' | 'onFramePress'> {
  row: readonly EyewearFrame[]
  /** Without them there are no hearts. */
  favoriteIds?: readonly number[]
  onHeartPress(frame: EyewearFrame, isFavorite: boolean): void
}

function FrameRow({ row, favoriteIds, onFramePress, ...shared }: RowProps) {
  const isAlone = row.some(isPromoted)
  return (
    <View style={[styles.section, styles.frames]}>
      {row.map((frame, place) => (
        // By its place: a recycled row keeps its cards, and draws other frames in them.
        <EyewearCatalogFrame
          key={place}
          {...shared}
          frame={frame}
          isPromoted={isAlone}
          isFavorite={favoriteIds?.includes(frame.id)}
          onPress={onFramePress}
        />
      ))}
      {row.length === 1 && !isAlone && <View style={styles.gap} />}
    </View>
  )
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: screenHorizontalPadding, paddingBottom: 16 },
  frames: { flexDirection: 'row', gap: 12 },
  gap: { flex: 1 },
})
