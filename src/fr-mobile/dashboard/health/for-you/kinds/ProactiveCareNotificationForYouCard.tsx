/*
 * Shows a health reminder whose fields are read from the item's loosely typed meta; without an id
 * nothing is drawn or tracked. A press leads to the reminder's own screen, whatever the button
 * says. Closing the card only opens a sheet that asks first, and the confirmed answer alone ends
 * both the reminder and the card. The button's label depends on whether the member has a bookable
 * professional, so a placeholder stands in its place until that is settled.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { useProactiveCareNotificationDismissMutation } from '@/api-sdk/fr/proactiveCare'
import { BottomSheet, Button } from '@/design-system'
import { asId, asText } from '@/shared/common-mobile/notifications/values'
import { Bone } from '@/shared/common-mobile/screens/LoadingList'
import { useHoldBack } from '@/shared/common-mobile/screens/useHoldBack'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useFrNavigation, useT } from '../../../../typed'
import { ctasOf, useDismissForYouCard } from '../actions'
import type { ForYouCardProps } from '../bases/ForYouCardProps'
import { RichCardBase } from '../bases/RichCardBase'
import { useHasBookableHealthProfessional } from '../useHasBookableHealthProfessional'
import { ProactiveCareNotificationVisual } from './ProactiveCareNotificationVisual'

/** Reminds of something like a vaccine that is due. */
export function ProactiveCareNotificationForYouCard({ item, shadow }: ForYouCardProps) {
  const t = useT()
  const navigation = useFrNavigation()
  const { trackEvent } = useTracking()
  const dismissCard = useDismissForYouCard()
  const { mutate: dismissReminder } = useProactiveCareNotificationDismissMutation()
  const [isAsking, setIsAsking] = useState(false)
  const { isLoading, hasBookable } = useHasBookableHealthProfessional()
  // The button's words don't change under the finger.
  const isHeldBack = useHoldBack(isLoading)

  // An item without meta gives an empty object, so each value below is read from undefined and the
  // missing id ends in no card.
  const meta = item.meta ?? {}
  const id = asId(meta.id)
  const name = asText(meta.campaignName)
  const status = asText(meta.status)
  const targetId = asId(meta.targetId)
  // All three events go through here and so carry the same properties.
  const track = (event: 'pcn_viewed' | 'pcn_clicked' | 'pcn_dismissed') =>
    trackEvent({ name: event, properties: { id, name, status, pcn_for: 'self', for_user_id: targetId } })

  // An effect event reads the values of the latest render without being a dependency itself.
  // Otherwise track, which is new on each render, would send a view each time.
  const trackView = useEffectEvent(() => track('pcn_viewed'))
  // Counts one view when the card appears and another only if one of the listed values changes;
  // opening the sheet, for example, adds none.
  useEffect(() => {
    if (id) trackView()
  }, [id, name, status, targetId])

  if (!id) return null
  // Runs only from the sheet's confirming button. Both calls are needed: one ends the reminder by
  // its own id, the other removes the item that shows it.
  const stop = () => {
    setIsAsking(false)
    track('pcn_dismissed')
    dismissReminder({ id })
    dismissCard(item)
  }
  // Three steps: the appointment label if somebody with the reminder's tag can be booked, else the
  // title of the item's first call to action, else the general "view" text.
  const button = hasBookable(asText(meta.healthProfessionalTag))
    ? t('app:preventionNavigation.proactiveCareNotificationCard.cta.makeAppointment')
    : (ctasOf(item)[0]?.title ?? t('app:cta.view'))
  return (
    <>
      <RichCardBase
        type={t('app:preventionNavigation.proactiveCareNotificationCard.healthReminder')}
        title={item.title}
        content={item.content}
        customVisual={<ProactiveCareNotificationVisual campaignEmoji={asText(meta.campaignEmoji)} />}
        ctaTitle={isHeldBack ? undefined : button}
        shadow={shadow}
        onPress={() => {
          track('pcn_clicked')
          navigation.navigate('ProactiveCareNotificationInfo', { proactiveCareNotificationId: id })
        }}
        onDismiss={() => setIsAsking(true)}
      >
        {isHeldBack && <Bone width={160} height={40} />}
      </RichCardBase>
      {/* Nobody reminds the member again, so tidying up mustn't be enough. */}
      <BottomSheet.Modal
        visible={isAsking}
        title={t('app:preventionNavigation.proactiveCareNotificationCard.stop.question')}
        onClose={() => setIsAsking(false)}
      >
        <BottomSheet.Actions>
          <Button size="lg" onPress={() => setIsAsking(false)}>
            {t('app:preventionNavigation.proactiveCareNotificationCard.stop.no')}
          </Button>
          <Button size="lg" variant="danger-secondary" onPress={stop}>
            {t('app:preventionNavigation.proactiveCareNotificationCard.stop.yes')}
          </Button>
        </BottomSheet.Actions>
      </BottomSheet.Modal>
    </>
  )
}
