/*
 * Lists the member's doctors under two headings, favourites and suggestions, each with the number
 * of past visits. A single query supplies the professionals and the cares those visits are counted
 * from. Without any favourite, a placeholder invites the member to add one and hands the press
 * back to the parent.
 */
import { memo } from 'react'
import type { HealthProfessional } from '@/api-sdk/fr/records/healthProfessional'
import { Button, EmptyPlaceholder, ListHeader, Loader } from '@/design-system'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT } from '../../../typed'
import { useFavoriteAndSuggestedHealthProfessionalsQuery } from '../favorites'
import { MyDoctor } from './MyDoctor'

/**
 * Compared with the label as it stands in the record, so these must not be translated.
 */
const NEVER_SUGGESTED = ['Laboratoire', 'Pharmacie']

/**
 * Looks at the first place only. A professional without a place or label is still suggested, and a
 * laboratory marked as favourite stays visible, since this filter applies to suggestions alone.
 */
const isSuggested = ({ isFavorite, placeOfPractices }: HealthProfessional) =>
  !isFavorite && !NEVER_SUGGESTED.includes(placeOfPractices[0]?.executantSpecialityLabel ?? '')

interface Props {
  /**
   * Should keep its identity between renders, or the memo below has no effect.
   */
  onAddFavorite: () => void
}

/** The member's own doctors: the favourites, then those of past care. */
export const HealthProfessionalsList = memo(function MyDoctors({ onAddFavorite }: Props) {
  const t = useT()
  const { data, cares, isInitialLoading, isError, isIncomplete, retry } =
    useFavoriteAndSuggestedHealthProfessionalsQuery()
  // The error comes first, so that a failed query doesn't read as "no favourites yet". A partial
  // answer gets past these checks and is shown under a notice with a retry.
  if (isError) return <IncompleteNotice message={t('app:myDoctorsNavigation.failed')} onRetry={retry} />
  if (isInitialLoading) return <Loader color="brand" sx={{ height: 200, alignSelf: 'stretch' }} />
  if (!data?.length) return <NoFavorites onAddFavorite={onAddFavorite} />

  const favorites = data.filter(({ isFavorite }) => isFavorite)
  const suggestions = data.filter(isSuggested)
  // Visits are matched by the professional's id, so those at different places add up.
  const row = (one: HealthProfessional) => (
    <MyDoctor
      key={one.id}
      healthProfessional={one}
      numOfConsultations={cares.filter((care) => care.healthProfessionalId === one.id).length}
    />
  )
  return (
    <>
      {isIncomplete && <IncompleteNotice onRetry={retry} />}
      <ListHeader title={t('app:myDoctorsNavigation.header.myAddresses')} />
      {favorites.length ? favorites.map(row) : <NoFavorites onAddFavorite={onAddFavorite} />}
      {suggestions.length > 0 && <ListHeader title={t('app:myDoctorsNavigation.header.suggestions')} />}
      {suggestions.map(row)}
    </>
  )
})

function NoFavorites({ onAddFavorite }: Props) {
  const t = useT()
  const { trackEvent } = useTracking()
  // The event is recorded before the parent takes over.
  function add() {
    trackEvent({ name: 'button_clicked', properties: { name: 'add_favorite_doctor' } })
    onAddFavorite()
  }
  return (
    <EmptyPlaceholder
      icon={{ visual: 'Star', variant: 'yellow-to-orange' }}
      title={t('app:myDoctorsNavigation.empty.placeholder.title')}
      subtitle={t('app:myDoctorsNavigation.empty.placeholder.subtitle')}
    >
      <Button size="sm" variant="secondary" onPress={add}>
        {t('app:myDoctorsNavigation.empty.placeholder.cta')}
      </Button>
    </EmptyPlaceholder>
  )
}
