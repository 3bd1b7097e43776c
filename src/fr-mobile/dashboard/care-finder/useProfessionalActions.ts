import { useCurrentUserId } from '@/api-sdk/core'
import { useCreateOrUpdateAddressBookEntryMutation } from '@/api-sdk/fr/healthProfessionals'
import { useInsuranceProfileQuery } from '@/api-sdk/fr/insurance/insuranceProfile'
import type { HealthProfessional } from '@/api-sdk/fr/records/healthProfessional'
import { useSendGuard } from '@/foundation/useSendGuard'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT } from '../../typed'
import { getHealthProfessionalTrackingDetails, type PlaceSelector } from './professionalRules'

type Action =
  'called' | 'located' | 'emailed' | 'googled' | 'booked' | 'shared' | `address_book_${'added' | 'removed'}`

/** Nothing is tracked for a store, which has no record. */
export function useTrackProfessional(professional?: HealthProfessional, selector?: PlaceSelector) {
  const { trackEvent } = useTracking()
  return (action: Action, more?: { type: string }) => {
    if (!professional) return
    const properties = { ...more, ...getHealthProfessionalTrackingDetails(professional, selector) }
    trackEvent({ name: `health_professional_${action}`, properties })
  }
}

/** The props of a button that makes a favourite, or takes one back. */
export function useFavoriteToggle(professional: HealthProfessional, selector?: PlaceSelector) {
  const t = useT()
  const track = useTrackProfessional(professional, selector)
  const profile = useInsuranceProfileQuery(useCurrentUserId())
  const { mutateAsync } = useCreateOrUpdateAddressBookEntryMutation({ insuranceProfileId: profile.data?.id })
  const { guard } = useSendGuard()

  function toggle() {
    const isFavorite = !professional.isFavorite
    const saving = mutateAsync({ healthProfessionalId: professional.id, isFavorite })
    track(isFavorite ? 'address_book_added' : 'address_book_removed')
    return saving.catch((error) => tellFailure(error, t('app:healthProfessional.favoriteNotSaved')))
  }
  return { disabled: profile.isLoading, onPress: () => void guard(toggle) }
}
