import { VStack } from '@/design-system'
import type { Session } from '@/shared/clinic/booking/sessions/Session'
import { SessionCard } from '@/shared/clinic/booking/sessions/SessionCard'
import { useFrNavigation, useT } from '../../../typed'
import type { SessionGroups } from './forYouSessions'
import { HealthSection } from './HealthSection'

export function SessionsSection({ group, sessions }: { group: keyof SessionGroups; sessions: Session[] }) {
  const t = useT()
  const navigation = useFrNavigation()
  if (!sessions.length) return null
  return (
    <HealthSection title={t(`app:healthTab.sessions.${group}`)}>
      <VStack gap="$px16">
        {sessions.map((session) => (
          <SessionCard key={session.id} session={session} onOpen={(step) => navigation.navigate(...step)} />
        ))}
      </VStack>
    </HealthSection>
  )
}
