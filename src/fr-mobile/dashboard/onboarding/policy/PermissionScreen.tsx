import { Avatar } from '@/design-system'
import { FakeNotification } from '../../../notifications/permission/FakeNotification'
import { NotificationPermissionScreen } from '../../../notifications/permission/NotificationPermissionScreen'
import { useT } from '../../../typed'
import { useResumeState } from '../useResumeOnboardingStateQuery'
import { afterPermission } from './steps'
import { useShowNextStep } from './useShowNextStep'

const TEXTS = 'app:notificationPermissionScreen.insurance'

export default function EmployeeOnboardingNotificationPermission() {
  const t = useT()
  const resumeState = useResumeState()
  const showNextStep = useShowNextStep()

  const example = (place: 'top' | 'main' | 'bottom', size: 'small' | 'medium' | 'large') => (
    <FakeNotification
      icon={<Avatar tumbit="winking" />}
      content={t(`${TEXTS}.${place}Notification`)}
      size={size}
    />
  )
  return (
    <NotificationPermissionScreen
      topNotification={example('top', 'medium')}
      mainNotification={example('main', 'large')}
      bottomNotification={example('bottom', 'small')}
      titleText={t(`${TEXTS}.title`)}
      bodyText={t(`${TEXTS}.body`)}
      ctaText={t(`${TEXTS}.cta`)}
      onContinue={() => showNextStep(afterPermission(resumeState))}
    />
  )
}
