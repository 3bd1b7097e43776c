import { useT } from '../../typed'
import { useOpenMedicalAdminConversation } from '../help/professionals/offeredTopics'

/** What the member was looking at. */
export type OpticianContext = 'eyewear' | 'contactLenses'

const INTROS = {
  eyewear: 'eyewear:opticianCTA.customIntro',
  contactLenses: 'contactLens:opticianCTA.customIntro',
} as const

/** The way to an optician of ours, or nothing while none can answer. */
export function useOpenOpticianConversation() {
  const t = useT()
  const open = useOpenMedicalAdminConversation('optic')
  return open && ((context?: OpticianContext) => open(context && t(INTROS[context])))
}
