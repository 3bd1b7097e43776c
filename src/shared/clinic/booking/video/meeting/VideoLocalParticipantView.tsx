import { StyleSheet } from 'react-native'
import { BaseText, Box, Loader, TumbitExpressionHappyWhite } from '@/design-system'
import { Publisher } from '@/platform/videoCall'
import { useT } from '../../../typed'
import { useVideoLog } from '../useVideoLog'
import { useVideoContext } from '../VideoContext'
import { MicOffBadge } from './MicOffBadge'
import { memberStreamName } from './streamNames'

interface Props {
  connectionId?: string
  mayFilm: boolean
  isMicOn: boolean
  isWebcamOn: boolean
}

export function VideoLocalParticipantView({ connectionId, mayFilm, isMicOn, isWebcamOn }: Props) {
  const t = useT()
  const log = useVideoLog()
  const logStream = (message: string) => (streamId: string) => log.info(message, { connectionId, streamId })

  return (
    <Box style={[styles.centred, styles.tile]} sx={{ backgroundColor: 'black' }}>
      {connectionId ? (
        <>
          <Publisher
            // A camera that is allowed in the middle of the call takes a new stream.
            key={String(mayFilm)}
            name={memberStreamName(connectionId)}
            mayFilm={mayFilm}
            hasAudio={isMicOn}
            hasVideo={isWebcamOn}
            onStreamCreated={logStream('[Video] Publisher stream created')}
            onStreamDestroyed={logStream('[Video] Publisher stream destroyed')}
            onError={(error) => log.error('[Video] Publisher error', error)}
            onNativeError={(error) => log.error('[Video] Publisher error with native instance', error)}
          />
          {!isWebcamOn && <Initials />}
          {!isMicOn && (
            <MicOffBadge label={t('medicalChat:videoChat.ownMicOff')} style={{ right: 8, bottom: 8 }} />
          )}
        </>
      ) : (
        <Loader color="light" />
      )}
    </Box>
  )
}

/** Covers the picture, whose last frame would stay. */
function Initials() {
  const { firstName, lastName } = useVideoContext().member
  const initials = [firstName, lastName].map((name) => name?.charAt(0) ?? '').join('')
  return (
    <Box aria-hidden style={[StyleSheet.absoluteFill, styles.centred]} sx={{ backgroundColor: 'black' }}>
      <Box
        style={styles.centred}
        sx={{ width: 60, height: 60, borderRadius: 30, backgroundColor: 'grey800' }}
      >
        {initials ? (
          <BaseText size="size24" weight="medium" color="white" allowFontScaling={false}>
            {initials}
          </BaseText>
        ) : (
          <TumbitExpressionHappyWhite width={48} height={48} />
        )}
      </Box>
    </Box>
  )
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  tile: { width: 100, height: 140, borderRadius: 16, overflow: 'hidden' },
})
