import { useId } from 'react'
import { StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { BaseText, Box, MotionView, type MotionStyle } from '@/design-system'
import { Defs, LinearGradient, Rect, Stop, Svg } from '@/platform/Svg'
import { Subscriber, type CallStream } from '@/platform/videoCall'
import { useT } from '../../../typed'
import { useVideoLog } from '../useVideoLog'
import { useVideoContext } from '../VideoContext'
import { MicOffBadge } from './MicOffBadge'
import { VideoParticipantAvatar } from './VideoParticipantAvatar'

const SHADE_HEIGHT = 200

interface Props {
  /** The professional's, while they are in the call. */
  stream?: CallStream
  isAudible: boolean
  isReconnecting: boolean
  setIsReconnecting(value: boolean): void
  gradientStyle: MotionStyle
}

export function VideoParticipantView({
  stream,
  isAudible,
  isReconnecting,
  setIsReconnecting,
  gradientStyle,
}: Props) {
  const t = useT()
  const log = useVideoLog()
  const { top } = useSafeAreaInsets()
  const participantName = useVideoContext().expert.fullName

  return (
    <Box style={StyleSheet.absoluteFill}>
      <Subscriber
        streamId={stream?.streamId}
        isAudible={isAudible}
        onConnected={() => {
          log.info('[Video] Subscriber connected')
          setIsReconnecting(false)
        }}
        onDisconnected={() => {
          log.info('[Video] Subscriber disconnected')
          setIsReconnecting(true)
        }}
        onError={(error) => log.error('[Video] Subscriber error', error)}
        onNativeError={(error) => log.error('[Video] Subscriber error with native instance', error)}
      />
      {stream && (!stream.hasVideo || isReconnecting) && (
        <Box style={[StyleSheet.absoluteFill, styles.cover]} sx={{ backgroundColor: 'grey900' }}>
          <VideoParticipantAvatar />
          <BaseText role="alert" color="white" align="center">
            {t(
              isReconnecting
                ? 'medicalChat:videoChat.reconnecting'
                : 'medicalChat:videoChat.participantCameraOff',
              {
                participantName,
              },
            )}
          </BaseText>
        </Box>
      )}
      {stream && (
        <>
          <Shade from={1} style={[gradientStyle, { top: 0 }]} />
          <Shade from={0} style={[gradientStyle, { bottom: -50 }]} />
        </>
      )}
      {stream && !stream.hasAudio && (
        <MicOffBadge
          label={t('medicalChat:videoChat.participantMicOff', { participantName })}
          style={{ top: top + 12, right: 16 }}
        />
      )}
    </Box>
  )
}

/** Black that fades, behind the controls. `from` is its opacity at the top. */
function Shade({ from, style }: { from: 0 | 1; style: MotionStyle[] }) {
  const id = `shade${useId().replace(/\W/g, '')}`
  return (
    <MotionView aria-hidden style={[styles.shade, style]}>
      <Svg width="100%" height={SHADE_HEIGHT}>
        <Defs>
          <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor="black" stopOpacity={from} />
            <Stop offset="1" stopColor="black" stopOpacity={1 - from} />
          </LinearGradient>
        </Defs>
        <Rect width="100%" height="100%" fill={`url(#${id})`} />
      </Svg>
    </MotionView>
  )
}

const styles = StyleSheet.create({
  cover: { alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24, paddingBottom: 120 },
  shade: { position: 'absolute', left: 0, right: 0 },
})
