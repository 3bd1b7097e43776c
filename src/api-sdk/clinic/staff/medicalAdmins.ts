// How the clinic's administrators look after its health professionals. No screen of the member app calls it.
import { convertObjectKeysToSnakeCase, mutation, query, search, url, type Id } from '../../core'
import { afterSuccess, allAfterSuccess } from '../keys'
import { formOfChange, formOfNew, type NewProfessional, type ProfessionalChange } from './medicalAdminForm'

const MEDICAL_ADMIN = 'MEDICAL_ADMIN'

export const useMedicalAdminsForAdmin = query(() => ({
  key: ['useMedicalAdminsForAdmin'],
  get: url<unknown[]>`/clinic/admin/medical_admins`,
  shape: ['unknown'],
  saved: false,
}))

export const useMedicalAdminForAdminQuery = query(
  ({ id, locale }: { id: Id | undefined; locale?: string }) => ({
    key: [MEDICAL_ADMIN, id, locale],
    get: search(url`/clinic/admin/medical_admins/${id}`, { locale }),
    rule: 'caller',
  }),
)

export const useCreateMedicalAdminMutation = mutation({
  ifLost: 'unknown',
  send: async (professional: NewProfessional, { api }) =>
    api.post('/clinic/admin/medical_admins', await formOfNew(professional)),
  refresh: allAfterSuccess,
})

export const useEditMedicalAdminForAdminMutation = mutation({
  ifLost: 'again',
  send: async ({ id, ...change }: ProfessionalChange & { id: Id }, { api }) =>
    api.patch(url`/clinic/admin/medical_admins/${id}`, await formOfChange(change)),
  refresh: allAfterSuccess,
})

export const useMedicalAdminSendOnboardingEmailMutation = mutation({
  ifLost: 'again',
  send: (id: Id, { api }) => api.post(url`/clinic/admin/medical_admins/${id}/send_onboarding_email`, {}),
})

interface Contract {
  medicalAdminId: Id
  contractType: string
  /** Days as "yyyy-mm-dd". */
  startDate: string
  endDate: string
  signatory: string
  language: string
}

/** Gives the contract's file, or what the server says in its place. */
export const useMedicalAdminContractGenerationMutation = mutation({
  ifLost: 'again',
  send: async ({ medicalAdminId, ...contract }: Contract, { rawApi }) => {
    const answer = await rawApi.post(
      url`/clinic/admin/medical_admins/${medicalAdminId}/generate_contract`,
      convertObjectKeysToSnakeCase(contract),
    )
    return answer instanceof Response ? answer.blob() : answer
  },
  refresh: afterSuccess(MEDICAL_ADMIN),
})
