import { VStack } from '@/design-system'
import { SectionTitle } from '@/shared/common-mobile/screens/SectionTitle'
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
      <SectionTitle>
        {t('medicalChat:mobileClinicBooking.sessions.title', { count: sessions.length })}
      </SectionTitle>
      <SessionsNotice query={query} />
      {sessions.map((session) => (
        <SessionCard key={session.id} session={session} onOpen={onOpen} />
      ))}
    </VStack>
  )
}
