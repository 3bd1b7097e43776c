import type { ReactNode } from 'react'
import { Box, colors, Icon, Loader, PressArea, Text, type Sx } from '@/design-system'
import { msToTimeString } from '@/foundation/durations'
import { SeekBar } from '@/platform/SeekBar'
import { useT } from '../typed'
import { ROW_HEIGHT } from './faces'
import { usePlayback } from './usePlayback'

const row: Sx = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: '$px4',
  minHeight: ROW_HEIGHT,
  paddingLeft: '$px4',
  paddingRight: '$px12',
  backgroundColor: '$indigo700',
}
const control: Sx = { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' }

const time = (seconds: number) => msToTimeString(seconds * 1000)

interface Props {
  audioPath: string
  /** The note as a file, for when this phone can't play it: another app may. */
  children: ReactNode
}

/** A voice note. It brings its own dark ground, since a professional's bubble is light. */
export function MobileAudioPlayer({ audioPath, children }: Props) {
  const t = useT()
  const { isLoading, hasFailed, isPlaying, position, duration, toggle, seek } = usePlayback(audioPath)
  return (
    <>
      <Box sx={row}>
        {isLoading ? (
          <Loader size="sm" color="white" sx={control} />
        ) : (
          <PressArea
            aria-label={t(`medicalChat:audioPlayer.${isPlaying ? 'pause' : 'play'}`)}
            onPress={toggle}
            sx={{ ...control, borderRadius: '$px12', outlineColor: 'white', outlineOffset: -2 }}
          >
            <Icon visual={isPlaying ? 'Pause' : 'Play'} size="size24" color="white" />
          </PressArea>
        )}
        <SeekBar
          position={position}
          duration={duration}
          step={0.01}
          onSeek={seek}
          disabled={!duration}
          label={t('medicalChat:audioPlayer.label')}
          valueText={t('medicalChat:audioPlayer.position', {
            position: time(position),
            duration: time(duration),
          })}
          color={colors.white}
        />
        <Text size="size14" color="white" textAlign="right" sx={{ minWidth: 40 }}>
          {time(duration - position)}
        </Text>
      </Box>
      {hasFailed && (
        <>
          <Text size="size14" color="negative700" sx={{ padding: '$px12', backgroundColor: 'negative100' }}>
            {t('medicalChat:audioPlayer.error')}
          </Text>
          {children}
        </>
      )}
    </>
  )
}
