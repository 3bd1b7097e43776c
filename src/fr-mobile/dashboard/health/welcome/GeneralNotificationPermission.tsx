import { Avatar, Emoji } from '@/design-system'
import { FakeNotification } from '../../../notifications/permission/FakeNotification'
import { NotificationPermissionScreen } from '../../../notifications/permission/NotificationPermissionScreen'
import { useT } from '../../../typed'

/** Asks about notifications on all that the app tells of. */
export function GeneralNotificationPermission({ onContinue }: { onContinue(): void }) {
  const t = useT()
  return (
    <NotificationPermissionScreen
      topNotification={
        <FakeNotification
          size="medium"
          icon={<Emoji visual="👁" size="size40" />}
          content={t('app:notificationPermissionScreen.generic.topNotification')}
        />
      }
      mainNotification={
        <FakeNotification
          size="large"
          icon={<Avatar tumbit="winking" />}
          content={t('app:notificationPermissionScreen.generic.mainNotification')}
        />
      }
      bottomNotification={
        <FakeNotification
          size="small"
          icon={<Avatar tumbit="happy" />}
          content={t('app:notificationPermissionScreen.generic.bottomNotification')}
        />
      }
      titleText={t('app:notificationPermissionScreen.generic.title')}
      bodyText={t('app:notificationPermissionScreen.generic.body')}
      ctaText={t('app:notificationPermissionScreen.generic.cta')}
      onContinue={onContinue}
    />
  )
}
