import type { ReactNode } from 'react'
import { Box, Button, HeadingNext, isSmallScreen, Screen, Text, VStack } from '@/design-system'
import { useSendGuard } from '@/foundation/useSendGuard'
import { usePreventNavigatingBack } from '@/shared/common-mobile/navigation/usePreventNavigatingBack'
import { useNotificationPermission } from '@/shared/common-mobile/notifications/useNotificationPermission'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT } from '../../typed'

interface Props {
  /** Three examples, each a `FakeNotification`. */
  topNotification: ReactNode
  mainNotification: ReactNode
  bottomNotification: ReactNode
  titleText: string
  bodyText: string
  ctaText: string
  /** Called whatever the member answers, and also when they don't want to be asked. */
  onContinue(): void
}

/** Says what notifications are good for, before the system asks whether they may come. */
export function NotificationPermissionScreen(props: Props) {
  const { topNotification, mainNotification, bottomNotification, onContinue } = props
  const t = useT()
  const { trackEvent } = useTracking()
  const { requestNotificationPermission } = useNotificationPermission()
  const { guard, isSending } = useSendGuard()
  usePreventNavigatingBack()

  async function ask() {
    await requestNotificationPermission()
    onContinue()
  }

  function skip() {
    trackEvent({ name: 'button_clicked', properties: { name: 'skip_notifications' } })
    onContinue()
  }

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Gradient variant="yellow-to-orange-header" initialTime={5000} />
      <Screen.Nav
        backgroundColor="transparent"
        rightItem={<Screen.NavButton text={t('app:cta.later')} color="action700" onPress={skip} />}
      />
      <Screen.ScrollView contentContainerStyle={{ flexGrow: 1 }}>
        <VStack
          aria-hidden
          gap={isSmallScreen ? '$px4' : '$px16'}
          sx={{
            flexGrow: 1,
            justifyContent: 'center',
            marginHorizontal: '$px12',
            marginVertical: isSmallScreen ? '$px4' : '$px12',
          }}
        >
          {topNotification}
          {mainNotification}
          {bottomNotification}
        </VStack>
        <Box sx={{ padding: '$px16', gap: '$px8' }}>
          <HeadingNext level="h1" size={isSmallScreen ? 'sm' : 'md'}>
            {props.titleText}
          </HeadingNext>
          <Text color="grey700">{props.bodyText}</Text>
          <Button size="lg" progress={isSending} sx={{ marginTop: '$px16' }} onPress={() => guard(ask)}>
            {props.ctaText}
          </Button>
        </Box>
      </Screen.ScrollView>
    </Screen.Container>
  )
}
