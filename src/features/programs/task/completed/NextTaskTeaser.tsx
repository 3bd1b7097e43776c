import { StyleSheet, View } from 'react-native'
import { BaseText, Box, Emoji, gradientStyle, type Sx } from '@/design-system'
import { DatoImage } from '@/shared/health-content/DatoImage'
import { AvailabilityCountdownTag } from '../../cards/AvailabilityCountdownTag'
import { PersonalizedText } from '../../cards/PersonalizedText'
import { withoutEmojis } from '../../cards/withoutEmojis'
import { getTaskPicture, getTaskTitle } from '../../program/descriptions'
import { useT } from '../../typed'
import type { ProgramTask } from '../TaskPage'

const SIDE = 170
const card: Sx = { width: SIDE, height: SIDE, borderRadius: '$px16', shadowPreset: 'lg' }

/** The side of the card that keeps the secret. */
export function NextTaskTeaserBack() {
  const t = useT()
  return (
    <Box
      sx={{
        ...card,
        alignItems: 'center',
        justifyContent: 'center',
        gap: '$px8',
        padding: '$px16',
        borderWidth: 1,
        borderColor: 'grey100',
        backgroundColor: 'white',
        rotate: '3deg',
      }}
    >
      <Emoji visual="❔" size={64} />
      <BaseText size="size14" align="center">
        {t('healthProgram:taskCompleted.dayCompleted.tapToFlip')}
      </BaseText>
    </Box>
  )
}

/** The day that comes next, and when. */
export function NextTaskTeaserFront({
  program,
  task,
  isAvailableNow,
}: ProgramTask & { isAvailableNow: boolean }) {
  return (
    <Box sx={{ ...card, rotate: '-3deg' }}>
      <View style={styles.clip}>
        <DatoImage image={getTaskPicture(task)} width={SIDE} height={SIDE} />
        <View style={[styles.shade, gradient]} />
        <View style={styles.words}>
          <BaseText size="size14" weight="medium" color="white" align="center">
            <PersonalizedText program={program}>{withoutEmojis(getTaskTitle(task))}</PersonalizedText>
          </BaseText>
          <Box sx={{ alignSelf: 'center' }}>
            <AvailabilityCountdownTag isShort day={task.day} isAvailableNow={isAvailableNow} />
          </Box>
        </View>
      </View>
      <Emoji visual="✨" size={40} style={{ position: 'absolute', left: -36, top: -10 }} />
      <Emoji visual="✨" size={34} style={{ position: 'absolute', right: -30, top: 70 }} />
    </Box>
  )
}

// Already dark behind the title, so that it can be read on any picture.
const gradient = gradientStyle('linear-gradient(#00000000, #000000a6 30%, #000000ff)')

const styles = StyleSheet.create({
  clip: { ...StyleSheet.absoluteFill, borderRadius: 16, overflow: 'hidden' },
  shade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 80 },
  words: { position: 'absolute', left: 10, right: 10, bottom: 10, gap: 4 },
})
