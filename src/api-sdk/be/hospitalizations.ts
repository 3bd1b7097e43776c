import { convertObjectKeysToSnakeCase } from '../core/caseConversion'
import { mutation, query, url, type Id } from '../core/endpoints'
import { DECLARATIONS_KEY } from './keys'
import {
  declarationShape,
  journalDeclarationShape,
  type HospitalizationAccidentCircumstance,
  type HospitalizationDeclaration,
  type HospitalizationDeclarationType,
  type HospitalizationRoomType,
  type JournalHospitalizationDeclaration,
} from './records/hospitalization'

export const useHospitalizationDeclarationsQuery = query(() => ({
  key: DECLARATIONS_KEY,
  get: url<JournalHospitalizationDeclaration[]>`/journal/hospitalization_declarations`,
  shape: [journalDeclarationShape],
}))

export interface SelectableDeclaration {
  id: number
  type: string
  plannedAt: string | null
}

/** The stays of one person that a claim can name. */
export const useUserGetSelectableHospitalizationDeclarationsQuery = query((userId: Id) => ({
  key: ['selectableHospitalizationDeclarations', { userId }],
  get: url<SelectableDeclaration[]>`/users/${userId}/selectable_hospitalization_declarations`,
  shape: [{ id: 'number', type: 'string', 'plannedAt?': 'string' }],
}))

export const useHospitalizationDeclarationQuery = query((hospitalizationDeclarationId: Id) => ({
  key: [...DECLARATIONS_KEY, { hospitalizationDeclarationId }],
  get: url<HospitalizationDeclaration>`/hospitalization_declarations/${hospitalizationDeclarationId}`,
  shape: declarationShape,
  mayBeWithdrawn: true,
}))

export interface NewHospitalizationDeclaration {
  /** The person's user id. */
  dependentId: number
  hospitalId: number
  hospitalizationDeclarationType: HospitalizationDeclarationType
  description: string
  accidentCircumstance?: HospitalizationAccidentCircumstance
  plannedDate: string
  roomType: HospitalizationRoomType
}

interface Unblocking {
  hospitalizationDeclarationId: Id
  textualExplanation: string
  medicalReportId?: number
}

/** Its form asks for the stay after a failure. */
export const useUnblockHospitalizationDeclarationMutation = mutation({
  ifLost: 'callerAsks',
  send: ({ hospitalizationDeclarationId: id, ...fields }: Unblocking, { api }) =>
    api.post(url`/hospitalization_declarations/${id}/unblock`, convertObjectKeysToSnakeCase(fields)),
  refresh: 'all',
})
