import { VStack } from '@/design-system'
import { Section } from '@/features/programs/cards/Section'
import type { OpenSession } from '@/shared/clinic/booking/sessions/Session'
import { SessionCard } from '@/shared/clinic/booking/sessions/SessionCard'
import { SessionsNotice } from '@/shared/clinic/booking/sessions/SessionsNotice'
import { useUpcomingSessions } from '@/shared/clinic/booking/sessions/useSessions'
import { useT } from '../typed'

/** With the invitations. */
export function AppointmentsSection({ onOpen }: { onOpen: OpenSession }) {
  const t = useT()
  const { sessions, query } = useUpcomingSessions()
  if (!sessions.length && !query.isError && !query.isIncomplete) return <SessionsNotice query={query} />
  return (
    <Section title={t('spaces:space.appointments.title')}>
      <SessionsNotice query={query} />
      <VStack gap="$px16">
        {sessions.map((session) => (
          <SessionCard key={session.id} session={session} onOpen={onOpen} />
        ))}
      </VStack>
    </Section>
  )
}
