import { StatusBar } from 'expo-status-bar'
import { useState } from 'react'
import { Platform, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { BaseText, Box, Button, HStack, MotionView, PressArea, Screen } from '@/design-system'
import { useT } from '../../../typed'
import type { Meeting } from './useMeeting'
import { VideoActionBar } from './VideoActionBar'
import { VideoLocalParticipantView } from './VideoLocalParticipantView'
import { VideoParticipantView } from './VideoParticipantView'
import { VideoWaitingForParticipant } from './VideoWaitingForParticipant'

const ACTION_BAR_HEIGHT = 122
const transitionDuration = 200
/** iOS ends an app whose permissions change, and the call with it. */
const cameraRefused =
  Platform.OS === 'ios'
    ? 'medicalChat:videoChat.cameraRefusedOnIPhone'
    : 'medicalChat:videoChat.cameraRefused'

export interface Controls {
  mayFilm: boolean
  webcamOn: boolean
  micOn: boolean
  isAudible: boolean
  toggleWebcam(): void
  toggleMic(): void
  onQuit(): void
}

interface Props {
  meeting: Meeting
  controls: Controls
  setIsReconnecting(value: boolean): void
}

export function VideoMeetingView({ meeting, controls, setIsReconnecting }: Props) {
  const t = useT()
  const { bottom } = useSafeAreaInsets()
  const { connectionId, professional, isReconnecting, hasParticipantLeft } = meeting
  const [wantsControls, setWantsControls] = useState(true)
  const offset = wantsControls || !professional ? 1 : 0

  return (
    <Screen.Container backgroundColor="grey900" style={styles.screen}>
      <StatusBar style="light" />
      <VideoParticipantView
        stream={professional}
        isAudible={controls.isAudible}
        gradientStyle={{ opacity: offset, transitionProperty: 'opacity', transitionDuration }}
        {...{ isReconnecting, setIsReconnecting }}
      />
      <Screen.Nav
        leftItem={
          <Button variant="danger" onPress={controls.onQuit}>
            {t('medicalChat:videoChat.leave')}
          </Button>
        }
      />
      <Box sx={{ flex: 1 }}>
        {professional ? (
          <PressArea
            aria-label={t(
              offset ? 'medicalChat:videoChat.hideControls' : 'medicalChat:videoChat.showControls',
            )}
            onPress={() => setWantsControls(!wantsControls)}
            sx={{ flex: 1 }}
          />
        ) : (
          <VideoWaitingForParticipant hasParticipantLeft={hasParticipantLeft} />
        )}
        <HStack gap="$px16" sx={{ padding: '$px16', alignItems: 'flex-end', justifyContent: 'flex-end' }}>
          {!controls.mayFilm && (
            <BaseText size="size14" color="white" style={styles.hint} sx={{ backgroundColor: 'grey800' }}>
              {t(cameraRefused)}
            </BaseText>
          )}
          <VideoLocalParticipantView
            connectionId={connectionId}
            mayFilm={controls.mayFilm}
            isWebcamOn={controls.webcamOn}
            isMicOn={controls.micOn}
          />
        </HStack>
      </Box>
      <MotionView
        // What the keyboard reaches must be seen.
        onFocus={() => setWantsControls(true)}
        style={{
          height: offset * ACTION_BAR_HEIGHT,
          marginBottom: bottom,
          overflow: 'hidden',
          transitionProperty: 'height',
          transitionDuration,
        }}
      >
        <VideoActionBar {...controls} isMeetingJoined={Boolean(connectionId)} />
      </MotionView>
    </Screen.Container>
  )
}

const styles = StyleSheet.create({
  screen: { overflow: 'hidden' },
  hint: { flex: 1, padding: 12, borderRadius: 12, overflow: 'hidden' },
})
