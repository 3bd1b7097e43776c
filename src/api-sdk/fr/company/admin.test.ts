import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { runServices } from '@test/services'
import { act, waitFor } from '@testing-library/react-native'
import { useCreateOrUpdateAddressMutation } from '../profile/address'
import * as accounts from './accounts'
import * as addresses from './addresses'
import { useAdminCallbackEligibilityQuery } from './administratorCallbacks'
import { useAdminedCompanyQueries, useAdminedCompanyQuery } from './adminedCompanies'
import * as entities from './adminedEntities'
import * as invitations from './administratorInvitations'
import * as onboarding from './administratorOnboarding'
import * as messages from './administratorMessages'
import * as administrators from './administrators'
import { useCurrentBillingIbanQueries, useCurrentBillingIbanQuery } from './billingIbans'
import * as companyAlerts from './companyAlerts'
import { useExternalizedWorkStoppagesQuery } from './externalWorkStoppages'

const server = withLocalServer()

const entityChanges = {
  removedAccountIds: [],
  removedCompanyIds: [802],
  addedAccountIds: [811],
  addedCompanyIds: [],
  fromRemoveButton: false,
}
const responsibilities = { isContractManager: true, isWellbeingReferent: false }
const address = { street: '4 quai des Brumes', postalCode: '44000', city: 'Nantes' }

runServices(server, 134, {
  useAdminedCompanyQuery: [() => useAdminedCompanyQuery(801)],
  useAdminedCompanyQueries: [() => useAdminedCompanyQueries([801, 802])],
  accountAlerts: [() => accounts.useAlertsQuery(811)],
  useAffiliationFeaturesSummaryQuery: [() => accounts.useAffiliationFeaturesSummaryQuery(811)],
  useSetPayrollDateMutation: [
    () => accounts.useSetPayrollDateMutation(),
    { accountId: 811, dayToSendPayInfo: 25 },
  ],
  companyAlerts: [() => companyAlerts.useAlertsQuery(801)],
  useAddressQueries: [() => addresses.useAddressQueries([801, 802])],
  useUserAddressQuery: [() => addresses.useUserAddressQuery(101)],
  useCreateOrUpdateAddressMutation: [
    () => useCreateOrUpdateAddressMutation(),
    { ...address, companyId: 801 },
  ],
  useGroupsWithTasksQuery: [() => onboarding.useGroupsWithTasksQuery({ companyId: 801 })],
  useIdVerificationTaskQuery: [() => onboarding.useIdVerificationTaskQuery({})],
  useUpdateTaskMutationV1: [() => onboarding.useUpdateTaskMutationV1(), { taskName: 'invite', isDone: true }],
  useUserAdminedEntitiesQuery: [() => entities.useUserAdminedEntitiesQuery(134)],
  useAdminedContractsQueries: [() => entities.useAdminedContractsQueries([801, 802])],
  useCompanyDetailedCostsQuery: [() => entities.useCompanyDetailedCostsQuery(801)],
  prevoyanceSummary: [() => entities.useAdminedEntitiesPrevoyanceSummaryQuery(134, [801, 802])],
  contractualStatus: [() => entities.useAdminedEntitiesContractualStatusQuery(134, [801, 802])],
  useUserAdminedEntitiesAdminsQuery: [() => administrators.useUserAdminedEntitiesAdminsQuery(134)],
  useAdminResponsibilitiesViewsQuery: [() => administrators.useAdminResponsibilitiesViewsQuery(134, 0)],
  useEditAdminEntitiesMutation: [
    () => administrators.useEditAdminEntitiesMutation(),
    { userId: 134, adminId: 135, responsibilities, ...entityChanges },
  ],
  useEditAdminResponsibilitiesMutation: [
    () => administrators.useEditAdminResponsibilitiesMutation(),
    { userId: 134, adminId: 135, companyIds: [801], accountIds: [], responsibilities },
  ],
  useAcquirePayrollManagementResponsibilityMutation: [
    () => administrators.useAcquirePayrollManagementResponsibilityMutation(),
    { userId: 134, companyId: 802 },
  ],
  companyCallback: [() => useAdminCallbackEligibilityQuery({ userId: 134, adminedEntityId: 801 })],
  accountCallback: [
    () =>
      useAdminCallbackEligibilityQuery({ userId: 134, adminedEntityType: 'account', adminedEntityId: 811 }),
  ],
  useAdminDismissedMessagesQuery: [() => messages.useAdminDismissedMessagesQuery(134)],
  useAddAdminDismissedMessageMutation: [
    () => messages.useAddAdminDismissedMessageMutation(),
    { userId: 134, type: 'welcome' },
  ],
  pendingInvitations: [() => invitations.useUserVisiblePendingAdminInvitationsQuery(134)],
  useEditAdminInvitationEntitiesMutation: [
    () => invitations.useEditAdminInvitationEntitiesMutation(),
    { userId: 134, invitationId: 7, ...entityChanges },
  ],
  useEditAdminInvitationResponsibilitiesMutation: [
    () => invitations.useEditAdminInvitationResponsibilitiesMutation(),
    { userId: 134, invitationId: 7, responsibilities },
  ],
  useResendAdminInvitationMutation: [
    () => invitations.useResendAdminInvitationMutation(),
    { invitationId: 7 },
  ],
})

test('only its administrators may read a company', async () => {
  const { result } = renderApiHook(server, () => useAdminedCompanyQuery(801), { as: 101 })
  await waitFor(() => expect(result.current.error).toMatchObject({ status: 403 }))
})

test('while nobody is signed in, nothing is asked about a company', async () => {
  const { result } = renderApiHook(server, () => [
    useAdminedCompanyQuery(801, { enabled: true }),
    ...useAdminedCompanyQueries([801]),
    useCurrentBillingIbanQuery(801),
    ...useCurrentBillingIbanQueries([801]),
    useExternalizedWorkStoppagesQuery([801]),
  ])
  await act(async () => {})
  expect(result.current.map(({ fetchStatus }) => fetchStatus)).toEqual(Array(5).fill('idle'))
  expect(server.requests).toEqual([])
})

test('a refusal is found by its code and by its name', () => {
  const codes = administrators.EditAdminEntitiesMutationErrorCode
  expect([codes[396], codes.CannotRemoveLastAdminOfCompany]).toEqual(['CannotRemoveLastAdminOfCompany', 396])
})
