import { PrevoyanceEventType } from '@/api-sdk/fr/enums/prevoyance'
import { collectRoutes } from '@/shared/common-mobile/navigation/routes'
import { SUB_TABS } from '../dashboard/insurance-tab/segment'
import { features } from '../features'
import type { Target } from '../links/memberLink'
import type { FrRouteName, FrRoutes } from '../typed'
import { asFields, asId, asText, type Fields } from './values'

const none = () => undefined

/** For a screen that is nothing without this one value. */
const needs =
  <Key extends string, Value>(key: Key, read: (value: unknown) => Value | undefined) =>
  (fields: Fields) => {
    const value = read(fields[key])
    return value === undefined ? null : ({ [key]: value } as Record<Key, Value>)
  }

/**
 * The screens that a notification may name, each with the parameters that it takes from there, or null for no.
 * The others are for staff, are steps of a flow, or trust the records, callbacks and addresses that they are given.
 */
const REDIRECTS: { [Name in FrRouteName]?: (fields: Fields) => FrRoutes[Name] | null } = {
  Dashboard: none,
  InsuranceTab: ({ subTab }) => ({ subTab: SUB_TABS.find((name) => name === subTab) }),
  HealthTab: none,
  MedicalChat: none,
  ClinicPresentation: none,
  Telemedicine: none,
  MedicalChatConversations: none,
  MedicalConversation: needs('medicalConversationId', asText),
  UserProfileTab: none,
  AsyncContactForm: none,
  CareEventDetail: needs('careEventId', asId),
  CareEventDetailList: needs('reimbursementId', asId),
  InsuranceDocumentDetails: needs('documentId', asId),
  UploadDocument: none,
  PostCareActionsV2: none,
  QuotePage: needs('quoteInsuranceDocumentId', asId),
  QuoteDetails: needs('quoteInsuranceDocumentId', asId),
  QuoteDocuments: none,
  Coverage: ({ coverageSearchQuery }) => ({ coverageSearchQuery: asText(coverageSearchQuery) }),
  HealthGuaranteeDetailV2: needs('healthGuaranteeShortCode', asText),
  RemainingUsageGuarantees: needs('shortCode', asText),
  ReimbursedMedicinesList: none,
  HelpArticleV2: needs('slug', asText),
  NoTeletransmissionHelp: none,
  SurcoNoTeletransmissionHelp: none,
  SolveOverlappingOnAmeli: none,
  TeletransmissionHelp: needs('insuranceProfileId', asId),
  SurcoDeclaration: none,
  SurcoSuspicionFlowConfirmation(fields) {
    const insuranceProfileId = asId(fields.insuranceProfileId)
    return insuranceProfileId ? { origin: 'deep_link', insuranceProfileId } : null
  },
  HospitalTypeOfVisitDialog: none,
  PrevoyanceEventDetails(fields) {
    const prevoyanceEventId = asText(fields.prevoyanceEventId)
    const prevoyanceEventType = Object.values(PrevoyanceEventType).find(
      (type) => type === fields.prevoyanceEventType,
    )
    return prevoyanceEventId && prevoyanceEventType ? { prevoyanceEventId, prevoyanceEventType } : null
  },
}

const routes = [...collectRoutes({ features }).values()]

export function redirectTarget(screen: string, fields: Fields): Target | undefined {
  const name = routes.find((route) => route.name === screen || route.aliases?.includes(screen))?.name
  const tab = name === 'Dashboard' && asText(fields.screen)
  if (tab) return redirectTarget(tab, asFields(fields.params) ?? {})

  const read = REDIRECTS[name as FrRouteName]
  const params = read ? read(fields) : null
  return params === null ? undefined : ({ name, params } as Target)
}
