import { ScrollView, StyleSheet } from 'react-native'
import { BaseText, VStack } from '@/design-system'
import { formatDate } from '@/foundation/dates'
import { useNow } from '@/foundation/today'
import { useT } from '../../../typed'
import { useVideoContext } from '../VideoContext'
import { VideoParticipantAvatar } from './VideoParticipantAvatar'

export function VideoWaitingForParticipant({ hasParticipantLeft }: { hasParticipantLeft: boolean }) {
  const t = useT()
  const { expert, startsAt } = useVideoContext()
  const isEarly = useNow() < startsAt.getTime()

  function heading() {
    if (hasParticipantLeft)
      return t('medicalChat:videoChat.waitingForParticipant.participantLeftTitle', {
        participantName: expert.fullName,
      })
    if (isEarly)
      return t('medicalChat:videoChat.waitingForParticipant.waitingEarly', {
        time: formatDate(startsAt, 'HH:MM'),
      })
    return t('medicalChat:videoChat.waitingForParticipant.waiting', { doctorName: expert.fullName })
  }

  return (
    <ScrollView contentContainerStyle={styles.content}>
      <VideoParticipantAvatar withClockIcon />
      <VStack role="status" aria-live="polite" gap="$px8">
        <BaseText role="heading" aria-level={1} size="size24" weight="medium" color="white" align="center">
          {heading()}
        </BaseText>
        <BaseText color="grey400" align="center">
          {t(
            hasParticipantLeft
              ? 'medicalChat:videoChat.waitingForParticipant.participantLeftDescription'
              : 'medicalChat:videoChat.waitingForParticipant.description',
          )}
        </BaseText>
      </VStack>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24, paddingHorizontal: 24 },
})
