import { useState } from 'react'
import { useAcuityTutorialVideoQuery } from '@/api-sdk/fr/eyecare'
import { BaseText, Box, Button, Loader, type Sx } from '@/design-system'
import { VideoPlayer } from '@/shared/health-content/video/VideoPlayer'
import { useT } from '../../../../typed'

const centred: Sx = {
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  gap: '$px16',
  padding: '$px24',
}

interface Props {
  /** Gets the film's length in seconds, as it starts to play. */
  onStart(seconds: number): void
  onEnd(): void
}

/** Shows how to step back heel to toe. */
export function TutorialFilm({ onStart, onEnd }: Props) {
  const film = useAcuityTutorialVideoQuery('heel_to_toe')
  const [attempt, setAttempt] = useState(1)

  function retry() {
    void film.refetch()
    setAttempt(attempt + 1)
  }
  if (!film.data) return film.isFetching ? <Loader sx={centred} /> : <FilmError onPress={retry} />
  return (
    <VideoPlayer
      key={attempt}
      source={{ uri: film.data.url }}
      style={{ flex: 1 }}
      controlsVisibility="never"
      placeholderView={<Loader />}
      errorView={
        <Box sx={{ position: 'absolute', inset: 0 }}>
          <FilmError onPress={retry} />
        </Box>
      }
      onLoad={onStart}
      onEnd={onEnd}
    />
  )
}

function FilmError({ onPress }: { onPress(): void }) {
  const t = useT()
  return (
    <Box role="alert" sx={centred}>
      <BaseText align="center">{t('eyecare:heelToToeStory.videoError')}</BaseText>
      <Button size="sm" onPress={onPress}>
        {t('eyecare:heelToToeStory.errorButton')}
      </Button>
    </Box>
  )
}
