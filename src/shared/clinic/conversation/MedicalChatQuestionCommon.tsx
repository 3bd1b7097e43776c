import { ClinicAiProvider } from '../assistant/ClinicAiProvider'
import type { HostRoutes } from '../routes'
import type { ConversationHost } from './ConversationHost'
import { MedicalChatQuestionCommonView } from './MedicalChatQuestionCommonView'
import { useVisit } from './useVisit'

/** The whole of the route "MedicalConversation". `params` are the route's own: a new object is a new arrival. */
export function MedicalChatQuestionCommon({
  params,
  ...host
}: ConversationHost & { params: HostRoutes['MedicalConversation'] }) {
  const { number, medicalConversationId, adopt } = useVisit(params)
  return (
    <ClinicAiProvider isEnabled={host.isDoctorAIEnabled}>
      <MedicalChatQuestionCommonView
        key={number}
        {...params}
        medicalConversationId={medicalConversationId}
        host={host}
        onCreated={adopt}
      />
    </ClinicAiProvider>
  )
}
