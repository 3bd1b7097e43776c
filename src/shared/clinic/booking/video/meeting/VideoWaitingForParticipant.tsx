import { ScrollView, StyleSheet } from 'react-native'
import { BaseText, VStack } from '@/design-system'
import { formatDate, formatDayTime } from '@/foundation/dates'
import { useNow } from '@/foundation/today'
import { useT } from '../../../typed'
import { phaseOf } from '../../sessions/timing'
import { useVideoContext } from '../VideoContext'
import { VideoParticipantAvatar } from './VideoParticipantAvatar'

export function VideoWaitingForParticipant({ hasParticipantLeft }: { hasParticipantLeft: boolean }) {
  const t = useT()
  const session = useVideoContext()
  const { expert, startsAt } = session
  const now = useNow()
  // The session has been put off since the member came in.
  const isPutOff = phaseOf(session, now) === 'early'

  function heading() {
    if (hasParticipantLeft)
      return t('medicalChat:videoChat.waitingForParticipant.participantLeftTitle', {
        participantName: expert.fullName,
      })
    if (isPutOff)
      return t('medicalChat:videoChat.waitingForParticipant.putOff', { day: formatDayTime(startsAt) })
    if (now < startsAt.getTime())
      return t('medicalChat:videoChat.waitingForParticipant.waitingEarly', {
        time: formatDate(startsAt, 'HH:MM'),
      })
    return t('medicalChat:videoChat.waitingForParticipant.waiting', { doctorName: expert.fullName })
  }

  function description() {
    if (hasParticipantLeft) return t('medicalChat:videoChat.waitingForParticipant.participantLeftDescription')
    if (isPutOff) return t('medicalChat:videoChat.closed.description')
    // Whoever gives up and cancels now would lose what the session costs.
    if (now >= startsAt.getTime()) return t('medicalChat:videoChat.waitingForParticipant.late')
    return t('medicalChat:videoChat.waitingForParticipant.description')
  }

  return (
    <ScrollView contentContainerStyle={styles.content}>
      <VideoParticipantAvatar withClockIcon />
      <VStack role="status" aria-live="polite" gap="$px8">
        <BaseText role="heading" aria-level={1} size="size24" weight="medium" color="white" align="center">
          {heading()}
        </BaseText>
        <BaseText color="grey400" align="center">
          {description()}
        </BaseText>
      </VStack>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24, paddingHorizontal: 24 },
})
