import { useEffect } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { useSetCareEventArchivedMutation } from '@/api-sdk/fr/insurance/careEvents'
import { useInsuranceProfileQuery } from '@/api-sdk/fr/insurance/insuranceProfile'
import { BottomSheet, Button, Loader, Paragraph } from '@/design-system'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { callbacksOf } from '@/shared/common-mobile/navigation/callbacks'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { useT, type FrScreen } from '../../../typed'

export default function ArchiveCareEventScreen({ route }: FrScreen<'ArchiveCareEvent'>) {
  const { careEvent, callbacks } = route.params
  const t = useT()
  const close = useCloseScreen()
  const { trackEvent } = useTracking()
  const profile = useInsuranceProfileQuery(useCurrentUserId()).data
  const { guard } = useSendGuard()
  const { mutate, isIdle } = useSetCareEventArchivedMutation({
    onError: (error) => tellFailure(error, t('frShared:archiveCareEvent.failed')),
  })

  // Whichever way the sheet goes, the swiped row slides back.
  useEffect(() => () => callbacksOf(callbacks)?.onClose(), [callbacks])

  function archive() {
    trackEvent({
      name: 'button_clicked',
      properties: { name: 'archive_care_event', content: careEvent.label },
    })
    mutate({
      careEventId: careEvent.id,
      insuranceProfileId: profile?.id ?? careEvent.insuranceProfileId,
      onSettled: close,
    })
    return DONE
  }

  return (
    <BottomSheet.View title={t('frShared:archiveCareEvent.title')} closeButton="close">
      {isIdle ? (
        <>
          <Paragraph size="size16">{t('frShared:archiveCareEvent.paragraph.first')}</Paragraph>
          <Paragraph size="size16">{t('frShared:archiveCareEvent.paragraph.second')}</Paragraph>
          <BottomSheet.Actions>
            <Button variant="danger-secondary" onPress={() => guard(archive)}>
              {t('frShared:archiveCareEvent.button.content')}
            </Button>
          </BottomSheet.Actions>
        </>
      ) : (
        <Loader color="brand" sx={{ marginVertical: '$px56' }} />
      )}
    </BottomSheet.View>
  )
}
