/*
 * Covers the waiting exercise film with a card that loops the demo, and a button that hands
 * control back through `onStart`. The preview keeps its own playing and waiting state, fed by the
 * events of its video, and the session learns nothing of it. Being seen starts and stops the loop,
 * so it goes on by itself when the member returns, unlike the exercise film, which stays paused.
 */
import { useEffect, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import type { HealthProgramExerciseRecord } from '@/api-sdk/content/programExercises'
import { BaseText, Button } from '@/design-system'
import { useLatest } from '@/foundation/hooks'
import { Image } from '@/platform/Image'
import { BareVideo, type VideoHandle } from '@/platform/videoPlayer'
import { ExercisePlayPauseButton } from '@/shared/health-content/exercises/ExercisePlayPauseButton'
import { useIsSeen } from '@/shared/health-content/exercises/useIsSeen'
import { useT } from '../../typed'
import { HealthProgramExerciseOverlay, OverlayCard } from './HealthProgramExerciseOverlay'
import { Shade } from './Shade'

type Demo = NonNullable<HealthProgramExerciseRecord['demo']>

interface Props {
  demo: Demo
  onStart(): void
}

/** Shows how an exercise goes, over and over, until the member begins. */
export function HealthProgramExerciseDemoOverlay({ demo, onStart }: Props) {
  const t = useT()
  return (
    <HealthProgramExerciseOverlay label={demo.title}>
      <OverlayCard>
        <HealthProgramExerciseDemoVideoPreview demo={demo} />
        <Shade height={88} />
        <BaseText
          role="heading"
          aria-level={1}
          weight="medium"
          color="white"
          sx={{ padding: '$px16' }}
          style={{ pointerEvents: 'none' }}
        >
          {demo.title}
        </BaseText>
      </OverlayCard>
      <Button size="lg" onPress={onStart}>
        {t('healthProgram:exerciseSession.startCta')}
      </Button>
    </HealthProgramExerciseOverlay>
  )
}

function HealthProgramExerciseDemoVideoPreview({ demo }: { demo: Demo }) {
  const film = useRef<VideoHandle>(null)
  // These two decide on the play button: it shows only when the video neither plays nor waits.
  // Waiting starts as true, so no button flashes up before the video has had its chance to start.
  const [isPlaying, setIsPlaying] = useState(false)
  const [isWaiting, setIsWaiting] = useState(true)
  const isSeen = useIsSeen()
  // `playAgain` goes on after an await, when the `isSeen` of its own render may be out of date;
  // the ref gives the current one.
  const latestIsSeen = useLatest(isSeen)
  useEffect(() => {
    if (isSeen) film.current?.play()
    else film.current?.pause()
  }, [isSeen])

  // Loops by hand: back to 0, then play. The screen may have been left during the seek, and then
  // the video must not start unseen.
  async function playAgain() {
    await film.current?.seek(0)
    if (latestIsSeen.current) film.current?.play()
  }

  const { blurhash, video } = demo.video
  return (
    <>
      <Image source={null} blurhash={blurhash} style={StyleSheet.absoluteFill} />
      <BareVideo
        ref={film}
        uri={video.streamingUrl}
        contentFit="cover"
        onLoad={() => {}}
        onDisplay={() => {}}
        onPlaying={setIsPlaying}
        onWaiting={setIsWaiting}
        onEnd={playAgain}
        // The exercise itself can begin without it.
        onError={() => {}}
      />
      {!isPlaying && !isWaiting && (
        <ExercisePlayPauseButton isPlaying={false} onPress={() => film.current?.play()} />
      )}
    </>
  )
}
