import { ClinicAiProvider } from '../assistant/ClinicAiProvider'
import type { HostRoutes } from '../routes'
import type { ConversationHost } from './ConversationHost'
import { MedicalChatQuestionCommonView } from './MedicalChatQuestionCommonView'

/** The whole of the route "MedicalConversation". `params` are the route's own. */
export function MedicalChatQuestionCommon({
  params,
  ...host
}: ConversationHost & { params: HostRoutes['MedicalConversation'] }) {
  return (
    <ClinicAiProvider isEnabled={host.isDoctorAIEnabled}>
      <MedicalChatQuestionCommonView {...params} host={host} />
    </ClinicAiProvider>
  )
}
