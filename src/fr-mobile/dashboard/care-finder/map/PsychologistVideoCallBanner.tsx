import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { Action } from '@/design-system'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useFrNavigation, useT } from '../../../typed'

const properties = { name: 'talk_to_a_psychologist' }

export const shouldDisplayTherapyInAppPromotionalItem = (speciality?: string) =>
  speciality === 'Psychologue' || speciality === 'Psychothérapeute'

export function PsychologistVideoCallBanner() {
  const t = useT()
  const navigation = useFrNavigation()
  const { trackEvent } = useTracking()
  useFocusEffect(useCallback(() => trackEvent({ name: 'banner_viewed', properties }), [trackEvent]))

  return (
    <Action
      variant="action"
      decorProps={{ type: 'emojicon', visual: 'EmojiconPhoneTelemed', size: 'size32' }}
      title={t('app:psychologistVideoCallBanner.title')}
      subtitle={t('app:psychologistVideoCallBanner.subtitle')}
      style={{ flexGrow: 1, minHeight: 90, borderRadius: 16 }}
      onPress={() => {
        trackEvent({ name: 'banner_clicked', properties })
        navigation.navigate('BookingEntrypoint', { sessionType: 'therapy' })
      }}
    />
  )
}
