import { startOfMinute } from 'date-fns/startOfMinute'
import { useState } from 'react'
import { BottomSheet, Button } from '@/design-system'
import { Logger } from '@/foundation/logger'
import { useSendGuard } from '@/foundation/useSendGuard'
import { LabeledDatePicker } from '@/shared/common-mobile/forms/LabeledDatePicker'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { useNotificationPermission } from '@/shared/common-mobile/notifications/useNotificationPermission'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useClinicConfigurationContext } from '../ClinicConfiguration'
import { useT, type ClinicScreen } from '../typed'
import { reminderDateFormatter, scheduleReminder } from './reminder'
import { NO_CONSENT, reportTo } from './results'

/** It never closes itself: every way out reports that no consent was given, and the caller moves on. */
export default function ConsentReminderScreen({ route }: ClinicScreen<'HealthServicesConsentReminderModal'>) {
  const t = useT()
  const { trackEvent } = useTracking()
  const { urlScheme } = useClinicConfigurationContext()
  const { hasNotificationPermission, requestNotificationPermission } = useNotificationPermission()
  const { guard, isSending } = useSendGuard()
  const [time, setTime] = useState(() => startOfMinute(Date.now()))

  const finish = () => reportTo(route.params.callerId, NO_CONSENT)
  const tracked = (name: string, then: () => unknown) => () =>
    guard(() => {
      trackEvent({ name: 'button_clicked', properties: { name } })
      return then()
    })

  const setReminder = tracked('prevention_assessment_set_reminder', () =>
    scheduleReminder(time, urlScheme, t).then(finish, (error) => {
      Logger.warn('Could not schedule the reminder', { error })
      tellFailure(error, t('consent:healthServicesConsentReminderModal.failed'))
    }),
  )
  const askPermission = tracked('prevention_assessment_request_notification_permission', () =>
    requestNotificationPermission({ canOpenSettings: true }),
  )
  const decline = tracked(
    hasNotificationPermission
      ? 'prevention_assessment_no_reminder'
      : 'prevention_assessment_no_notification_permission',
    finish,
  )

  return (
    <BottomSheet.View
      title={t('consent:healthServicesConsentReminderModal.title')}
      closeButton="close"
      onClose={finish}
    >
      <LabeledDatePicker
        mode="time"
        label={t('consent:healthServicesConsentReminderModal.time')}
        date={time}
        dateFormatter={reminderDateFormatter}
        onChange={setTime}
      />
      <BottomSheet.Actions>
        <Button
          size="lg"
          progress={isSending}
          onPress={hasNotificationPermission ? setReminder : askPermission}
        >
          {hasNotificationPermission
            ? t('consent:healthServicesConsentReminderModal.cta')
            : t('consent:healthServicesConsentReminderModal.enableNotifications')}
        </Button>
        <Button size="lg" variant="plain" onPress={decline}>
          {t('consent:healthServicesConsentReminderModal.noThanks')}
        </Button>
      </BottomSheet.Actions>
    </BottomSheet.View>
  )
}
