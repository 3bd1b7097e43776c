/*
 * Runs the upload hook against the local server with two files for one claim, then checks what it
 * leaves behind in three places: the form fields that reached the server, the claim in the query
 * cache, and the actions dispatched to the store.
 */
import { act, waitFor } from '@testing-library/react-native'
import { arrivals } from '@local-server/common/uploads'
import { frMembers } from '@local-server/fr/members'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { CARE_EVENTS_IN_PROGRESS_UNKNOWN_STATUS } from '@/api-sdk/fr/enums/careEvents'
import { buildCareEventPublicQueryKey } from '@/api-sdk/fr/insurance/careEvents'
import { beneficiariesUpdateByIpIdAction } from '@/api-sdk/fr/store/beneficiaries'
import { files } from '@/platform/files'
import { useUploadInsuranceDocumentsMutation } from './uploadInsuranceDocuments'

// A fixed id spares the test the script and the wait for it; it comes back below as `device_id`.
jest.mock('./getDeviceId', () => ({ getDeviceId: async () => 'd1' }))

const server = withLocalServer()

test('two certificates for a claim reach it, and the last one is the member’s current one', async () => {
  // A phone has no such addresses, and would look for the file on its disk.
  Object.assign(URL, { createObjectURL: () => 'blob:1', revokeObjectURL: () => {} })
  // Replaces the platform's way of reading a file with one that adds a tiny made-up file to the
  // form, under the same field and file name.
  jest
    .spyOn(files, 'appendToForm')
    .mockImplementation(async (form, field, { fileName }) =>
      form.append(field, new File([`%PDF-${field}`], fileName)),
    )
  const { result, sdk } = renderApiHook(server, useUploadInsuranceDocumentsMutation, { as: 101 })
  const key = buildCareEventPublicQueryKey(9005)
  // The claim starts with document 7, which shows that an upload adds to the related documents and
  // doesn't replace them.
  sdk.queryClient.setQueryData(key, { id: 9005, relatedInsuranceDocumentIds: [7] })
  // The policy id is read from the server's own data for member 101, so it stays right if that
  // data changes. Both files have the same name, so the name can't tell them apart.
  const upload = {
    files: [new File([], 'scan.pdf'), new File([], 'scan.pdf')],
    policyId: server.world.state(frMembers).byId(101)!.profile!.currentPolicy!.id,
    documentType: 'attestation' as const,
    asInsuranceDocumentPublic: false,
    relatedCareEventId: 9005,
    insuranceProfileId: 301,
  }
  const created = await act(() => result.current.mutateAsync(upload))
  // Files are read outside of JavaScript, so the hook learns of the end only after `act` is over.
  await waitFor(() => expect(result.current.isSuccess).toBe(true))

  // Each file arrives as an upload of its own with the same fields. Form fields are text, hence
  // 'false' and '9005' as strings.
  expect(server.world.state(arrivals).map(({ fields }) => fields)).toEqual(
    Array(2).fill({
      policy_id: String(upload.policyId),
      document_type: 'attestation',
      as_insurance_document_public: 'false',
      related_care_event_id: '9005',
      device_id: 'd1',
      platform: 'web',
    }),
  )
  expect(sdk.queryClient.getQueryData(key)).toMatchObject({
    publicStatus: CARE_EVENTS_IN_PROGRESS_UNKNOWN_STATUS,
    relatedInsuranceDocumentIds: [7, created[0]?.id],
  })
  // One action per document, in the order of creation. Both set the same fields of profile 301, so
  // the order decides which certificate remains the current one.
  expect(sdk.dispatch.mock.calls.map(([action]) => action)).toEqual(
    created.map(({ id, createdAt }) =>
      beneficiariesUpdateByIpIdAction({
        insuranceProfileId: 301,
        update: { currentAttestationId: id, currentAttestationUpdatedAt: createdAt },
      }),
    ),
  )
})
