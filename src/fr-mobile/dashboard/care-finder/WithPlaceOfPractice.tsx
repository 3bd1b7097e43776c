import type { ReactNode } from 'react'
import { useHealthProfessionalQuery } from '@/api-sdk/fr/healthProfessionals'
import type { HealthProfessional, PlaceOfPractice } from '@/api-sdk/fr/records/healthProfessional'
import { Screen } from '@/design-system'
import { ErrorScreen } from '@/shared/common-mobile/screens/ErrorScreen'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { useT } from '../../typed'
import { getHealthProfessionalPlaceOfPractice } from './professionalRules'

/** How a route names a place. Without `placeOfPracticeId` it is the professional's first. */
export interface PlaceIds {
  healthProfessionalId: number
  placeOfPracticeId?: string | null
}

export interface AtPlace {
  healthProfessional: HealthProfessional
  place: PlaceOfPractice
}

interface Props {
  ids: PlaceIds
  /** In the bar while the professional loads. */
  title?: string
  children: (found: AtPlace) => ReactNode
}

/** A whole screen until the place is known: the loader, the failure, or that there is no such place. */
export function WithPlaceOfPractice({ ids, title, children }: Props) {
  const t = useT()
  const { data, error, isPending, isFetching, refetch } = useHealthProfessionalQuery(ids.healthProfessionalId)
  const place = getHealthProfessionalPlaceOfPractice(data, ids.placeOfPracticeId)
  if (data && place) return children({ healthProfessional: data, place })
  if (isPending || isFetching) return <LoadingScreenContainer title={title} />
  if (error && error.status !== 404) return <LoadFailure error={error} onRetry={refetch} />
  return (
    <ErrorScreen
      leftItem={<Screen.BackButton />}
      title={t('app:healthProfessional.unknown.title')}
      message={t('app:healthProfessional.unknown.message')}
    />
  )
}

export function LoadFailure({ error, onRetry }: { error: unknown; onRetry: () => unknown }) {
  const t = useT()
  return (
    <ErrorScreen
      leftItem={<Screen.BackButton />}
      title={t('app:healthProfessional.loadFailed')}
      message={t.error(error)}
      error={error}
      buttonLabel={t('app:cta.retry')}
      onPress={onRetry}
    />
  )
}
