import { StyleSheet } from 'react-native'
import { Box, Icon } from '@/design-system'
import { Image } from '@/platform/Image'
import { useVideoContext } from '../VideoContext'

export function VideoParticipantAvatar({ withClockIcon }: { withClockIcon?: boolean }) {
  const { pictureUrl } = useVideoContext().expert
  if (!pictureUrl) return null
  return (
    <Box aria-hidden>
      <Image source={pictureUrl} accessibilityLabel="" style={styles.picture} />
      {withClockIcon && (
        <Box style={styles.clock} sx={{ backgroundColor: 'action', borderColor: 'grey900' }}>
          <Icon visual="Time" size="size20" color="white" />
        </Box>
      )}
    </Box>
  )
}

const styles = StyleSheet.create({
  picture: { width: 108, height: 108, borderRadius: 36 },
  clock: { position: 'absolute', right: -6, bottom: -6, padding: 6, borderWidth: 3, borderRadius: 999 },
})
