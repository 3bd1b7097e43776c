import { withLocalServer } from '@test/server'
import { runServices } from '@test/services'
import { useTherapistAvailabilitiesQuery, useUserCreditStatusQuery } from './booking'
import { useMedicalConversationsCountQuery } from './conversations'

const server = withLocalServer()

runServices(server, 101, {
  useUserCreditStatusQuery: [() => useUserCreditStatusQuery('credit-1')],
  useTherapistAvailabilitiesQuery: [
    () => useTherapistAvailabilitiesQuery('t3', { sessionType: 'therapy', userTimeZone: 'Europe/Paris' }),
  ],
  useMedicalConversationsCountQuery: [() => useMedicalConversationsCountQuery()],
})
