import * as family from '@/api-sdk/fr/store/beneficiaries'
import * as actions from '@/api-sdk/fr/store/resources'
import { apiSyncAction } from '@/api-sdk/fr/store/normalized'
import { healthExerciseActions } from '@/features/programs/exercises/healthExercises'
import { createStore, keepSaved, storeResetAction } from '@/shared/common-mobile/store/createStore'
import { preferencesActions } from '@/shared/common-mobile/store/preferences'
import { frStore, type FrState } from './frStore'
import { appBadgeNotificationUpdateAction, appRatingActions } from './slices'
import {
  getSubmittedFeedbackCareEventProcessed,
  userFeedbackSyncAction,
  userFeedbackUpsertAction,
} from './userFeedback'

/** The store itself throws when a reducer changes its state in place. */
function after(...dispatched: { type: string }[]) {
  const store = createStore(frStore)
  for (const action of dispatched) store.dispatch(action)
  return store.getState() as FrState
}

const zoe = {
  id: 303,
  type: 'child',
  insurance_profile_id: 203,
  insurance_profile: {
    ssn: '',
    current_attestation: { created_at: '2024-05-06T22:10:00' },
    internalised_teletransmission_statuses_by_ssn: { '186112A12304561': { last_update: 'today' } },
    user: { id: 103, first_name: 'Zoé', current_settlement_iban: { id: 9, iban: 'FR76' } },
  },
}

test('a restart keeps everything; a sign-out leaves nothing of the member', () => {
  const fresh = after()
  const store = createStore(frStore)
  keepSaved(store, frStore)
  store.dispatch(family.beneficiariesSyncAction([zoe]))
  store.dispatch(preferencesActions.updateEnv('stage'))
  store.dispatch(appRatingActions.updateLastPresentedAt(5))
  store.dispatch(appBadgeNotificationUpdateAction({ tpCardStatus: { viewed: true } }))

  expect(after()).toEqual(store.getState())
  expect(after(storeResetAction())).toEqual({
    ...fresh,
    preferences: { ...fresh.preferences, env: 'stage' },
    appRating: { lastPresentedAt: 5 },
    appBadgeNotifications: { tpCardStatus: { viewed: true } },
  })
})

test('what was written in an exercise waits for its owner after an ending that they didn’t ask for', () => {
  const written = healthExerciseActions.updateExercise({ exerciseId: 'e-1', metaData: { answer: 'Sleep' } })
  expect(after(written, storeResetAction({ keepsUnsent: true })).healthExercises).toHaveProperty('e-1')
  expect(after(written, storeResetAction()).healthExercises).toEqual({})
})

test('a server record is read onto its defaults, at every depth', () => {
  const state = after(
    actions.userSyncAction({
      id: 101,
      created_at: '1970-01-01T00:01:00.5',
      block_reimbursements: null,
      secret: 1,
    }),
    actions.userUpdateAction({ firstName: 'Camille' }),
    actions.insuranceDocumentsPublicAddAction([
      { id: 1 },
      null,
      { id: 2, thumbnail_keys: { large_1600: 'a', huge: 'b' }, care_events: [{ id: 7 }] },
    ]),
    actions.insuranceDocumentsPublicDeleteAction(1),
    actions.tpCardUpdateAction({ insuranceProfileId: 203 }),
  )
  expect(state.user).toMatchObject({
    id: 101,
    firstName: 'Camille',
    createdAt: 60.5,
    blockReimbursements: false,
  })
  expect(state.user).not.toHaveProperty('secret')
  expect(state.insuranceDocumentsPublic).toMatchObject([{ id: 2, careEvents: [{ id: 7, label: 'Autre' }] }])
  expect(state.insuranceDocumentsPublic[0]?.thumbnailKeys).toEqual({
    large1600: 'a',
    medium720: null,
    small240: null,
  })
  expect(state.tpCard).toEqual({})
})

test('an enrollment is flattened, and each update reaches its own beneficiary alone', () => {
  const { beneficiaries } = after(
    family.beneficiariesAddAction([zoe, { id: 302, insurance_profile_id: 202 }]),
    family.beneficiarySyncAction({ id: 999 }),
    family.beneficiariesUpdateByIpIdAction({ insuranceProfileId: 202, update: { ntt: '1' } }),
    actions.tpCardUpdateAction({ insuranceProfileId: 203, tpCard: { card_id: 'C-1' } }),
  )
  expect(beneficiaries).toMatchObject([
    {
      userId: 103,
      firstName: 'Zoé',
      ssn: null,
      ntt: null,
      referentSsns: [],
      currentSettlementIban: { iban: 'FR76' },
      currentAttestationCreatedAt: '2024-05-06',
      internalisedTeletransmissionStatusesBySsn: { '186112A12304561': { lastUpdate: 'today' } },
      latestTpCard: { cardId: 'C-1' },
    },
    { id: 302, ntt: '1', firstName: null, latestTpCard: null },
  ])
})

test('feedback that is given again moves to the end, and each rated claim is named once', () => {
  const rated = (id: number, claim: number, feature = 'care_event_processed') => ({
    id,
    rated_feature: feature,
    parameters: { care_event_id: claim },
  })
  const state = after(
    userFeedbackSyncAction([rated(1, 10), rated(2, 20), rated(3, 20), rated(4, 40, 'other')]),
    userFeedbackUpsertAction(rated(1, 11)),
  )
  expect(getSubmittedFeedbackCareEventProcessed(state)).toEqual([20, 11])
})

test('plans are kept in tables, and a second answer is laid over the first', () => {
  const plan = (fields: object, ...guarantees: number[]) =>
    apiSyncAction('green_plan', {
      id: 1,
      ...fields,
      health_coverage: { id: 5, rendered_guarantees: guarantees.map((id) => ({ id })) },
    })
  const { ids, normalized } = after(plan({ short_name: 'vert' }, 7, 8), plan({ min_price: 3 }, 9)).api
  expect(ids).toEqual({ greenPlan: 1 })
  expect(normalized).toMatchObject({
    plans: { 1: { shortName: 'vert', minPrice: 3, name: '', healthCoverage: 5 } },
    healthCoverages: { 5: { renderedGuarantees: ['5_9', '5_8'] } },
    healthGuarantees: { '5_7': { id: 7, title: null } },
  })
})
