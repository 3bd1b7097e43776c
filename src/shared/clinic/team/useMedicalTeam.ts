import { useMedicalAdminsQuery } from '@/api-sdk/clinic/professionals'
import { useLanguage } from '@/foundation/texts'

/** An app's whole team, in the member's language. The lists and the profile share this one answer. */
export const useMedicalTeam = (app: string) =>
  useMedicalAdminsQuery({ app, includeOnLeave: true, locale: useLanguage() })
