/*
 * Shows search results as rows, or a loader or an empty message when there are none. The memo at
 * the end skips every update that arrives with isSearching true, so changes to the props reach the
 * screen once the search has settled. Each result is converted to a professional's record, because
 * the row knows only that shape.
 */
import { memo } from 'react'
import { Emoji, ListHeader, Loader, Text, VStack } from '@/design-system'
import type { Coordinates } from '@/shared/common-mobile/places/coordinates'
import { getDistanceFromCoordinatesInM } from '@/shared/common-mobile/places/distances'
import { useT } from '../../../typed'
import {
  isRecommended,
  mapToHealthProfessional,
  type HealthProfessionalSearchResult,
} from '../map/searchResults'
import {
  HealthProfessionalListItem,
  type HealthProfessionalListItemProps,
} from './HealthProfessionalListItem'

type RowOptions = Pick<
  HealthProfessionalListItemProps,
  'withAddress' | 'withProfession' | 'withDistance' | 'hideCaret'
>

interface Props extends RowOptions {
  title?: string
  emptyEmoji?: string
  emptyPlaceholder?: string
  /** Where distances are counted from. */
  origin?: Coordinates
  results: HealthProfessionalSearchResult[]
  isSearching: boolean
  /**
   * During a search the rows keep the callback they were last drawn with, so it shouldn't depend
   * on state that changes meanwhile.
   */
  onResultPress: (result: HealthProfessionalSearchResult) => void
}

function ResultList(props: Props) {
  // What remains in row are the display options. Those left undefined fall back on the row's own
  // defaults.
  const {
    title,
    emptyEmoji = '🤔',
    emptyPlaceholder,
    origin,
    results,
    isSearching,
    onResultPress,
    ...row
  } = props
  const t = useT()
  // Seen when the list is mounted in the middle of a search. Later searches leave the earlier rows
  // or message in place, as the memo holds back the update.
  if (!results.length && isSearching)
    return <Loader color="brand" sx={{ height: 100, alignSelf: 'stretch' }} />
  if (!results.length)
    return (
      <VStack role="status" gap="$px8" sx={{ alignItems: 'center', paddingVertical: '$px32' }}>
        <Emoji visual={emptyEmoji} size="size40" />
        <Text color="grey700" textAlign="center">
          {emptyPlaceholder ?? t('app:healthProfessionalSearchResultList.message')}
        </Text>
      </VStack>
    )
  return (
    <>
      <ListHeader title={title ?? t('app:healthProfessionalSearchResultList.title')} />
      {results.map((result) => (
        <HealthProfessionalListItem
          key={result.objectId}
          {...row}
          distance={getDistanceFromCoordinatesInM(result.geoloc, origin)}
          healthProfessional={mapToHealthProfessional(result)}
          withRecommendation={isRecommended(result)}
          onPress={() => onResultPress(result)}
        />
      ))}
    </>
  )
}

/** While the member types it stays as it is: no key redraws its rows. */
export const HealthProfessionalSearchResultList = memo(ResultList, (_, next) => next.isSearching)
