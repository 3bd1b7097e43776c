import { useCurrentUser } from '@/api-sdk/fr/profile/user'
import { BottomSheet, Box, getPlimsyForUser, HeadingNext, Plimsy, Text } from '@/design-system'
import { Hovering } from '@/design-system/motion/loops'
import { device } from '@/platform/device'
import { ConfettiLayer } from '@/shared/common-mobile/confetti/ConfettiLayer'
import { useT } from '../../../typed'

/** The member's first moment with their new cover. */
export default function WelcomeModalScreen() {
  const t = useT()
  const user = useCurrentUser()
  return (
    <BottomSheet.View closeButton="close">
      <Box sx={{ alignItems: 'flex-start', gap: '$px16', paddingTop: '$px8' }}>
        <Hovering>
          <Plimsy size="$px48" {...getPlimsyForUser(user)} />
        </Hovering>
        <Box sx={{ gap: '$px8' }}>
          <HeadingNext level="h1" size="md">
            {t('app:welcomeModal.title', { firstName: user.firstName })}
          </HeadingNext>
          <Text color="grey700">{t('app:welcomeModal.message')}</Text>
        </Box>
      </Box>
      {device.os === 'ios' && <ConfettiLayer />}
    </BottomSheet.View>
  )
}
