import type { Id } from '@/api-sdk/core'

/** What a question is about. */
export interface CareSubject {
  /** The caller's name for its screen, such as "care_event_details". */
  page?: string | null
  document?: { id: Id } | null
  careEvent?: { id: Id } | null
  beneficiaryFirstName?: string | null
  healthGuarantee?: { title?: string | null } | null
  helpCenterContext?: { slugs?: string[]; tag?: string | null } | null
  userId?: Id | null
  searchTerm?: string | null
  userRole?: string | null
  /** The contact with the assistant that support takes over. */
  automatedAnswerContext?: { source: string; aiAssistantContactId?: string | null } | null
}

export type CareContext = Record<string, unknown>

/** Support reads it beside the member's message. */
export function getCareContext(subject: CareSubject): CareContext {
  const contact = subject.automatedAnswerContext
  const fields = {
    user_id: subject.userId,
    user_role: subject.userRole,
    page: subject.page,
    document_id: subject.document?.id,
    care_event_id: subject.careEvent?.id,
    beneficiary_first_name: subject.beneficiaryFirstName,
    health_guarantee_title: subject.healthGuarantee?.title,
    help_center_slugs: subject.helpCenterContext?.slugs,
    help_center_tag: subject.helpCenterContext?.tag,
    search_term: subject.searchTerm,
    automated_answer_context: contact && {
      source: contact.source,
      ai_assistant_contact_id: contact.aiAssistantContactId ?? undefined,
    },
  }
  return Object.fromEntries(Object.entries(fields).filter(([, value]) => value != null))
}
