import { BaseText, VStack } from '@/design-system'
import { useT } from '../../typed'
import type { OpenSession } from './Session'
import { SessionCard } from './SessionCard'
import { SessionsNotice } from './SessionsNotice'
import { useUpcomingSessions } from './useSessions'

export function UpcomingSessionsList({ onOpen }: { onOpen: OpenSession }) {
  const t = useT()
  const { query, sessions } = useUpcomingSessions()
  if (!sessions.length) return <SessionsNotice query={query} />
  return (
    <VStack gap="$px16">
      <BaseText role="heading" aria-level={2} size="size18" weight="medium">
        {t('medicalChat:mobileClinicBooking.sessions.title', { count: sessions.length })}
      </BaseText>
      <SessionsNotice query={query} />
      {sessions.map((session) => (
        <SessionCard key={session.id} session={session} onOpen={onOpen} />
      ))}
    </VStack>
  )
}
