/*
 * Runs the member's reducers directly, with no store around them. Each case folds a few actions
 * over a reducer's initial state and looks at what is left. Payloads to sync are written in
 * snake_case and payloads to merge in camelCase, as the reducers expect, while results are read in
 * camelCase. The selectors at the end are given plain objects.
 */
import { selectedBeneficiarySyncAction } from './beneficiaries'
import * as member from './memberResources'
import { insuranceProfileUpdateAction, notificationsRemoveAction, tpCardUpdateAction } from './resources'

type Reducer<State> = (state: State | undefined, action: { type: string }) => State

/**
 * The first call passes no state and an action that matches no case, so the reducer returns its
 * initial state. With no further actions, that state is the result.
 */
const after = <State>(reducer: Reducer<State>, ...actions: { type: string }[]) =>
  actions.reduce(reducer, reducer(undefined, { type: 'start' }))

const sent = { id: 5, contract_reference: 'MUT-1', renewal_date: '2027-01-01' }

test('a former insurer’s contract keeps its insurer, and leaves blank fields once it is deleted', () => {
  const { IndividualLegacyHealthContractReducer: reducer, ...actions } = member
  const sync = actions.individualLegacyHealthContractSyncAction
  expect(after(reducer, sync({ ...sent, insurance_company: { id: 3, name: 'Mutuelle' } }))).toMatchObject({
    contractReference: 'MUT-1',
    insuranceCompany: { id: 3, name: 'Mutuelle', legacyContractsCount: null },
  })
  const changed = after(
    reducer,
    sync(sent),
    actions.individualLegacyHealthContractUpdateAction({ contractReference: 'MUT-2' }),
  )
  // The insurer was not sent, yet it is a record with a null id, because the reader falls back to
  // an empty object. The id 5 shows that the update merged and did not replace.
  expect(changed).toMatchObject({ id: 5, contractReference: 'MUT-2', insuranceCompany: { id: null } })
  const deleted = after(reducer, sync(sent), actions.individualLegacyHealthContractDeleteAction(5))
  // Compared with the untouched initial state, so a field left over from the sync would fail here.
  expect(deleted).toEqual(after(reducer))
})

test('a plan is read onto its defaults', () => {
  const plan = after(member.HealthPlanReducer, member.healthPlanSyncAction({ id: 7, nth_children_free: 2 }))
  expect(plan).toMatchObject({ id: 7, nthChildrenFree: 2, hasSurco: false, displayName: '' })
})

/**
 * The enrollment, the profile and the user have ids a hundred apart, so that taking one for
 * another shows in the flat result.
 */
const zoe = {
  id: 303,
  insurance_profile_id: 203,
  insurance_profile: { can_request_physical_tp_card: true, user: { id: 103, first_name: 'Zoé' } },
}

// Zoé's profile is 203. The first row matches it, so the card is stored and no other can be
// requested; the second is for 202, so the null card and the sent permission remain.
test.each([
  [203, { latestTpCard: { cardId: 'C-1', status: null }, canRequestPhysicalTpCard: false }],
  [202, { latestTpCard: null, canRequestPhysicalTpCard: true }],
])('the chosen relative takes a new card only if it is theirs: %d', (insuranceProfileId, card) => {
  const chosen = after(
    member.SelectedBeneficiaryReducer,
    selectedBeneficiarySyncAction(zoe),
    member.selectedBeneficiaryUpdateAction({ ntt: '1' }),
    tpCardUpdateAction({ insuranceProfileId, tpCard: { card_id: 'C-1' } }),
  )
  expect(chosen).toMatchObject({ userId: 103, firstName: 'Zoé', ntt: '1', ...card })
})

test.each([
  [notificationsRemoveAction({ id: 2 }), 'surco_declaration'],
  [member.notificationsRemoveSurcoDeclarationAction(), 'surco_declaration'],
  [member.notificationsRemoveExemptionJustificationAction(), 'exemption_justification'],
  [member.notificationsRemovePrescriptionUploadAction(), 'upload_prescription'],
  [insuranceProfileUpdateAction({ ssn: '1' }), 'employee_without_ssn'],
])('%j takes out the notification "%s" alone', (action, gone) => {
  const listed = [
    'exemption_justification',
    'surco_declaration',
    'upload_prescription',
    'employee_without_ssn',
  ]
  // Ids follow the order of the list from 1, so the removal of id 2 above hits
  // `surco_declaration`.
  const list = listed.map((type, index) => ({ id: index + 1, notification_type: type }))
  const left = after(member.NotificationsReducer, member.notificationsSyncAction(list), action)
  expect(left.map(({ notificationType }) => notificationType)).toEqual(listed.filter((type) => type !== gone))
})

test('a missing proof of exemption becomes a notification', () =>
  expect(after(member.NotificationsReducer, member.notificationsAddExemptionJustificationAction())).toEqual([
    { notificationType: 'exemption_justification' },
  ]))

test('a record is found by its id, and none without one', () => {
  // The document without an id is there to show that a search for undefined does not find it.
  const state = {
    beneficiaries: [{ insuranceProfileId: 203, userId: 103 }],
    insuranceDocumentsPublic: [{ id: 9 }, {}],
  }
  // The text '203' must find the number 203, and `toBe` requires the stored object itself, not a
  // copy.
  expect(member.getBeneficiaryByInsuranceProfileId(state, '203')).toBe(state.beneficiaries[0])
  expect(member.getBeneficiaryByUserId(state, 103)).toBe(state.beneficiaries[0])
  expect(member.getBeneficiaryByUserId({}, 103)).toBeUndefined()
  expect([9, 8, undefined].map((id) => member.insuranceDocumentSelector(id)(state))).toEqual([
    { id: 9 },
    undefined,
    undefined,
  ])
})
