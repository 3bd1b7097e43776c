import { StyleSheet } from 'react-native'
import { BaseText, Box, Icon, PressArea } from '@/design-system'
import { useInsets } from '@/design-system/screen/surroundings'
import { useT } from '../../typed'
import { Shade } from '../session/Shade'
import { usePlayhead } from '../session/playhead'
import { findSectionAtTime } from '../session/progress'
import type { ExerciseControlsProps } from './HealthProgramExerciseControls'
import { ProgressBar } from './ProgressBar'

export function TitleAndProgressBar(props: ExerciseControlsProps) {
  const { exercises, playhead, isMusicEnabled, onMusicToggled } = props
  const t = useT()
  const { bottom } = useInsets()
  const exercise = exercises[usePlayhead(playhead, ({ exerciseIndex }) => exerciseIndex)]!
  const sectionIndex = usePlayhead(
    playhead,
    ({ currentTime }) => findSectionAtTime(exercise, currentTime).sectionIndex,
  )
  const section = exercise.sections[sectionIndex]

  return (
    <Box style={[styles.block, { paddingBottom: Math.max(bottom, 16) }]}>
      <Shade height="100%" />
      <Box style={styles.row}>
        <Box style={styles.titles}>
          <BaseText role="heading" aria-level={1} size="size18" weight="medium" color="white">
            {exercise.title}
          </BaseText>
          {section && (
            <BaseText size="size14" color="white" sx={{ opacity: 0.8 }}>
              {section.title}
            </BaseText>
          )}
        </Box>
        {onMusicToggled && (
          <PressArea
            aria-label={t('healthProgram:exerciseSession.music')}
            role="switch"
            aria-checked={isMusicEnabled}
            onPress={onMusicToggled}
            sx={{ outlineColor: 'white', borderRadius: '$px16', pressStyle: { opacity: 0.8 } }}
            style={styles.music}
          >
            <Icon visual={isMusicEnabled ? 'MusicOnSingle' : 'MusicOffSingle'} size="size32" color="white" />
          </PressArea>
        )}
      </Box>
      <ProgressBar {...props} />
    </Box>
  )
}

const styles = StyleSheet.create({
  block: { paddingTop: 32, paddingHorizontal: 16, pointerEvents: 'box-none' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, pointerEvents: 'box-none' },
  titles: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    columnGap: 8,
    pointerEvents: 'none',
  },
  music: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
})
