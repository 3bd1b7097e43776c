import { useState } from 'react'
import type { WalkReminderTime } from '@/api-sdk/fr/gamification'
import { useSetWalkReminderMutation } from '@/api-sdk/fr/walk'
import { BottomSheet, Box, Button, Emoji, Text } from '@/design-system'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { useNotificationPermission } from '@/shared/common-mobile/notifications/useNotificationPermission'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT } from '../typed'
import { useSendOrTell } from './useSendOrTell'

const TIMES = [
  ['morning', '🌅'],
  ['lunch', '🥪'],
  ['evening', '🌖'],
] as const

/** A button's words hold no picture. */
const beside = {
  position: 'absolute',
  left: 16,
  top: 0,
  bottom: 0,
  justifyContent: 'center',
  pointerEvents: 'none',
} as const

/** At what time of day the walk reminds the member. */
export default function WalkingChallengeReminderModalScreen() {
  const t = useT()
  const close = useCloseScreen()
  const { trackEvent } = useTracking()
  const { mutateAsync: remind } = useSetWalkReminderMutation()
  const [pressed, setPressed] = useState<WalkReminderTime>()
  const { send, isSending } = useSendOrTell(t('walkingChallenge:reminderModal.failed'))
  const { hasNotificationPermission, requestNotificationPermission } = useNotificationPermission()

  const button = (dayTime: WalkReminderTime) => ({
    size: 'lg' as const,
    progress: isSending && pressed === dayTime,
    onPress: () =>
      send(async () => {
        setPressed(dayTime)
        trackEvent({ name: 'button_clicked', properties: { name: 'set_walk_reminder', content: dayTime } })
        await remind({ dayTime })
        close()
      }),
  })
  return (
    <BottomSheet.View closeButton="close" emojis={['❤️‍🔥']} title={t('walkingChallenge:reminderModal.title')}>
      <BottomSheet.Actions>
        {TIMES.map(([dayTime, emoji]) => (
          <Box key={dayTime}>
            <Button variant="secondary" {...button(dayTime)}>
              {t(`walkingChallenge:reminderModal.${dayTime}`)}
            </Button>
            <Box style={beside}>
              <Emoji visual={emoji} size={24} />
            </Box>
          </Box>
        ))}
        <Button variant="plain" {...button('unset')}>
          {t('walkingChallenge:reminderModal.unset')}
        </Button>
        <Text color="grey700" textAlign="center">
          {hasNotificationPermission === false
            ? t.rich('walkingChallenge:reminderModal.notificationsOff', {
                link: <InlineLink onPress={() => requestNotificationPermission({ canOpenSettings: true })} />,
              })
            : t('walkingChallenge:reminderModal.subtitle')}
        </Text>
      </BottomSheet.Actions>
    </BottomSheet.View>
  )
}
