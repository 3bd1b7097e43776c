/*
 * Plays the welcome film in a rounded box, with controls of its own laid over the player. While
 * the film runs, the whole surface is one button that pauses or resumes it, above a thin progress
 * bar. When it ends, `hasEnded` swaps this for an overlay that plays it again. The player hands
 * its state and its commands to `renderCustomControls`, and only the ending is remembered here.
 */
import { useState } from 'react'
import { StyleSheet, useWindowDimensions } from 'react-native'
import type { PostSurveyVideo } from '@/api-sdk/content/programJourney'
import { BaseText, Box, HStack, Icon, PressArea, screenHorizontalPadding } from '@/design-system'
import { DatoImage } from '@/shared/health-content/DatoImage'
import type { VideoControlProps } from '@/shared/health-content/video/VideoControl'
import { VideoPlayer } from '@/shared/health-content/video/VideoPlayer'
import { logger } from '../../logger'
import { Shade } from '../../player/session/Shade'
import { useT } from '../../typed'

/** High enough for the words that a film can't be played. */
const MIN_HEIGHT = 200

/** It plays by itself, and a press stops it. */
export function WelcomeFilm({ film: { id, video, previewPicture } }: { film: PostSurveyVideo }) {
  const [hasEnded, setHasEnded] = useState(false)
  const width = useWindowDimensions().width - 2 * screenHorizontalPadding
  // Keeps the film's proportions down to the minimum. At a width of 350, a 1920 by 1080 film would
  // be about 197 high and is raised to 200, where "cover" crops it slightly; an upright 1080 by
  // 1920 one gets about 622.
  const height = Math.max(width * (video.height / video.width), MIN_HEIGHT)
  return (
    <Box sx={{ height, borderRadius: '$px24', overflow: 'hidden', backgroundColor: '$grey900' }}>
      <VideoPlayer
        style={StyleSheet.absoluteFill}
        source={{ uri: video.video.streamingUrl }}
        resizeMode="cover"
        trackingData={{ id, type: 'HealthProgramPostSurveyVideo' }}
        placeholderView={<DatoImage image={previewPicture} width={width} height={height} />}
        onEnd={() => setHasEnded(true)}
        // Not the record: it tells what the member has joined.
        onError={(error) => logger.warn('Unable to play video', { error })}
        renderCustomControls={(controls) => {
          // Comes first, so that a film that failed offers neither pause nor replay.
          if (controls.hasFailed) return null
          if (!hasEnded) return <PlayingControls {...controls} />
          return (
            <ReplayOverlay
              onPress={() => {
                // Nothing else clears the flag. Without this the replay overlay would stay on top
                // of the film as it plays again.
                setHasEnded(false)
                controls.play()
              }}
            />
          )
        }}
      />
    </Box>
  )
}

/**
 * The label names what a press will do, not the present state. The play icon waits until loading
 * is over. A duration of 0 leaves the bar empty instead of dividing by it; 30 of 120 seconds give
 * 0.25, a quarter of the track.
 */
function PlayingControls({ isPaused, isLoading, currentTime, duration, play, pause }: VideoControlProps) {
  const t = useT()
  return (
    <PressArea
      aria-label={t(isPaused ? 'player:play' : 'player:pause')}
      aria-busy={isLoading}
      onPress={isPaused ? play : pause}
      sx={{ outlineColor: 'white' }}
      style={styles.overlay}
    >
      {isPaused && !isLoading && <Icon visual="Play" size="size60" color="white" />}
      <ProgressBar progress={duration ? currentTime / duration : 0} />
    </PressArea>
  )
}

/** `progress` goes from 0 to 1. */
const ProgressBar = ({ progress }: { progress: number }) => (
  <>
    <Shade height={52} />
    <Box style={styles.track}>
      <Box style={[styles.fill, { width: `${progress * 100}%` }]} />
    </Box>
  </>
)

/**
 * Takes the place of the playing controls, so a press here can't also pause the film.
 */
function ReplayOverlay({ onPress }: { onPress(): void }) {
  const t = useT()
  return (
    <PressArea
      onPress={onPress}
      sx={{ pressStyle: { opacity: 0.7 }, outlineColor: 'white' }}
      style={[styles.overlay, styles.veil]}
    >
      <HStack gap="$px8" sx={{ alignItems: 'center' }}>
        <Icon visual="Refresh" size="size24" color="white" />
        <BaseText weight="medium" color="white">
          {t('healthProgram:survey.replayVideo')}
        </BaseText>
      </HStack>
    </PressArea>
  )
}

/**
 * The fill's width is a percentage of the 75 wide track, and the track's hidden overflow keeps its
 * ends round.
 */
const styles = StyleSheet.create({
  overlay: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  veil: { backgroundColor: '#0000004d' },
  track: {
    position: 'absolute',
    left: 20,
    bottom: 20,
    width: 75,
    height: 4,
    borderRadius: 2,
    overflow: 'hidden',
    backgroundColor: '#ffffff66',
  },
  fill: { height: '100%', backgroundColor: 'white' },
})
