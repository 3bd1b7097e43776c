/*
 * Shows what happens after the survey has been sent: two fixed next steps and, if notifications
 * are off, a row that asks for them. The sheet holds no state of its own. Its button and the modal
 * both only call onClose, the parent then turns isVisible off, and onHide follows at the end of
 * the slide, which makes it the place for navigation.
 */
import { BottomSheet, Button, ListItem, Text } from '@/design-system'
import { useNotificationPermission } from '@/shared/common-mobile/notifications/useNotificationPermission'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { useT } from '../../../typed'

interface Props {
  isVisible: boolean
  onClose(): void
  /** Once it has slid away. */
  onHide(): void
}

/**
 * The name is the React key and also a part of the text keys, so a new step needs a title and a
 * subtitle under that name. Without the const assertion it would be a plain string, and the text
 * keys could no longer be checked.
 */
const NEXT_STEPS = [
  { name: 'match', visual: 'Eye', variant: 'blue-to-pink' },
  { name: 'advice', visual: 'MedicalChat', variant: 'green-to-blue' },
] as const

export function SurveyFinishedBottomSheet({ isVisible, onClose, onHide }: Props) {
  const t = useT()
  return (
    <BottomSheet.Modal
      visible={isVisible}
      title={t('app:clinic.surveyFinished.heading')}
      onClose={onClose}
      onHide={onHide}
      footer={
        <Button size="lg" onPress={onClose}>
          {t('app:clinic.surveyFinished.button')}
        </Button>
      }
    >
      {NEXT_STEPS.map(({ name, ...icon }) => (
        <ListItem
          key={name}
          decorProps={{ type: 'icon', size: 'size40', ...icon }}
          title={t(`app:clinic.surveyFinished.${name}.title`)}
          subtitle={t(`app:clinic.surveyFinished.${name}.subtitle`)}
        />
      ))}
      <NotificationsRow />
    </BottomSheet.Modal>
  )
}

function NotificationsRow() {
  const t = useT()
  const { hasNotificationPermission, requestNotificationPermission } = useNotificationPermission()
  // Only an explicit false shows the row. An undefined permission, one that isn't known yet, hides
  // it too, so it doesn't flash up for members who have already agreed.
  if (hasNotificationPermission !== false) return null
  return (
    <ListItem
      decorProps={{ type: 'icon', size: 'size40', visual: 'RoundedWarning', variant: 'blue-to-pink' }}
      title={t('app:clinic.surveyFinished.notification.title')}
      subtitleView={
        <Text size="size12" color="grey700">
          {t('app:clinic.surveyFinished.notification.subtitle.firstPart')}{' '}
          <InlineLink size="size12" onPress={() => requestNotificationPermission({ canOpenSettings: true })}>
            {t('app:clinic.surveyFinished.notification.subtitle.linkPart')}
          </InlineLink>{' '}
          {t('app:clinic.surveyFinished.notification.subtitle.lastPart')}
        </Text>
      }
    />
  )
}
