// What the store keeps of a member for the insurer's web pages: their plan, a contract with a former insurer, the
// relative whom they have chosen and their notifications. The app mounts none of it and must not import it, or its
// start would grow.
import { createAction, createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { isSameId } from '../../core/cache/keys'
import type { Id } from '../../core/url'
import { NotificationType } from '../enums/members'
import type { Plan } from '../records/contract'
import type { InsuranceDocumentPublic } from '../records/document'
import type { Beneficiary, TpCard } from '../records/insuranceProfile'
import type { Notification } from '../records/user'
import { parseBeneficiaryFromBackend, selectedBeneficiarySyncAction } from './beneficiaries'
import { defaultBeneficiary, defaultPlan, defaultTpCard } from './defaults'
import { blank, formatResourceFromBackend, parseBackendResourceList } from './kit'
import { legacyHealthSlice } from './legacyContracts'
import {
  insuranceProfileUpdateAction,
  notificationsRemoveAction,
  onto,
  recordSlice,
  tpCardUpdateAction,
} from './resources'

/**
 * The reader keeps just the fields of `defaultPlan`. No update action is exported, so a changed
 * plan is synced again whole.
 */
const healthPlan = recordSlice<Plan>('healthPlan', defaultPlan, onto(defaultPlan))
export const HealthPlanReducer = healthPlan.reducer
export const { SYNC: healthPlanSyncAction } = healthPlan.actions

const individualLegacyHealthContract = legacyHealthSlice('individualLegacyHealthContract')
export const IndividualLegacyHealthContractReducer = individualLegacyHealthContract.reducer
export const {
  SYNC: individualLegacyHealthContractSyncAction,
  UPDATE: individualLegacyHealthContractUpdateAction,
  DELETE: individualLegacyHealthContractDeleteAction,
} = individualLegacyHealthContract.actions

const { enrollment, profile, user } = defaultBeneficiary
/**
 * Flattens the three groups into one record. The `id` is the one from the enrollment group, so the
 * user's needs the separate name `userId`.
 */
const noRelative = { ...enrollment, ...profile, ...user, ...blank('userId currentAttestationCreatedAt') }

/**
 * There is no SYNC of its own: the relative is set by `selectedBeneficiarySyncAction`, which comes
 * from beneficiaries.ts.
 */
const selectedBeneficiary = createSlice({
  name: 'kivo-web/selectedBeneficiary',
  initialState: noRelative as Partial<Beneficiary>,
  reducers: {
    // The merge is shallow, so a sent `referentSsns` replaces the old list and does not add to it.
    UPDATE: (state, { payload }: PayloadAction<Partial<Beneficiary>>) => ({ ...state, ...payload }),
  },
  // These actions are declared elsewhere. One `tpCardUpdateAction` thus reaches both this slice
  // and `tpCard` in resources.ts.
  extraReducers: (builder) =>
    builder
      .addCase(selectedBeneficiarySyncAction, (_, { payload }) => parseBeneficiaryFromBackend(payload))
      .addCase(tpCardUpdateAction, (state, { payload }) => {
        // The comparison is strict, so the payload must carry the id in the type that is stored.
        // With no relative chosen the stored id is null, and a card for 203 changes nothing.
        if (state.insuranceProfileId !== payload.insuranceProfileId) return state
        const latestTpCard: object = formatResourceFromBackend(payload.tpCard, defaultTpCard)
        // A card has just been given, so another cannot be requested. This holds even when the
        // payload has no card, which leaves `latestTpCard` an empty record.
        return { ...state, latestTpCard: latestTpCard as TpCard, canRequestPhysicalTpCard: false }
      }),
})
export const SelectedBeneficiaryReducer = selectedBeneficiary.reducer
export const { UPDATE: selectedBeneficiaryUpdateAction } = selectedBeneficiary.actions

const defaultNotification = blank('id insuranceProfileId notificationType parameters title content createdAt')
type Notices = Partial<Notification>[]

/**
 * Made apart from the slice because its type begins with `kivo-web/`, while the slice would give
 * it the prefix `kivo/web/`.
 */
export const notificationsSyncAction = createAction<unknown>('kivo-web/notifications/SYNC')

/**
 * Builds a case reducer that ignores its action and takes out all notifications of the type,
 * however many there are.
 */
const without = (type: NotificationType) => (state: Notices) =>
  state.filter(({ notificationType }) => notificationType !== type)

const notifications = createSlice({
  name: 'kivo/web/notifications',
  initialState: [] as Notices,
  reducers: {
    // The new entry has no id, so it is taken out by its type. Adding twice lists it twice, and
    // one removal clears both.
    ADD_EXEMPTION_JUSTIFICATION_NOTIFICATION: (state) => [
      ...state,
      { notificationType: NotificationType.ExemptionJustification },
    ],
    REMOVE_EXEMPTION_JUSTIFICATION_NOTIFICATION: without(NotificationType.ExemptionJustification),
    REMOVE_SURCO_DECLARATION_NOTIFICATION: without(NotificationType.SurcoDeclaration),
    REMOVE_PRESCRIPTION_UPLOAD_NOTIFICATION: without(NotificationType.UploadPrescription),
  },
  // A sync replaces the list, and a payload that is not a list empties it. Removal by id goes
  // through `isSameId`, so an id may come as text or as a number.
  extraReducers: (builder) =>
    builder
      .addCase(notificationsSyncAction, (_, { payload }) =>
        parseBackendResourceList(payload, defaultNotification),
      )
      .addCase(notificationsRemoveAction, (state, { payload }) =>
        state.filter(({ id }) => !isSameId(id, payload.id)),
      )
      // The reminder to give a number goes with any change of the profile.
      .addCase(insuranceProfileUpdateAction, without(NotificationType.EmployeeWithoutSsn)),
})
export const NotificationsReducer = notifications.reducer
export const {
  ADD_EXEMPTION_JUSTIFICATION_NOTIFICATION: notificationsAddExemptionJustificationAction,
  REMOVE_EXEMPTION_JUSTIFICATION_NOTIFICATION: notificationsRemoveExemptionJustificationAction,
  REMOVE_SURCO_DECLARATION_NOTIFICATION: notificationsRemoveSurcoDeclarationAction,
  REMOVE_PRESCRIPTION_UPLOAD_NOTIFICATION: notificationsRemovePrescriptionUploadAction,
} = notifications.actions

/**
 * Both lists are optional, so the selectors below give undefined, and do not throw, on a state
 * that lacks them.
 */
interface Copies {
  beneficiaries?: Partial<Beneficiary>[]
  insuranceDocumentsPublic?: Partial<InsuranceDocumentPublic>[]
}

/**
 * Gives the first match as the stored object, which callers must not change.
 */
export const getBeneficiaryByInsuranceProfileId = ({ beneficiaries }: Copies, insuranceProfileId: Id) =>
  beneficiaries?.find((one) => isSameId(one.insuranceProfileId, insuranceProfileId))

/**
 * User ids and profile ids are different numbers for one person, such as 103 and 203, so the two
 * lookups are not interchangeable.
 */
export const getBeneficiaryByUserId = ({ beneficiaries }: Copies, userId: Id) =>
  beneficiaries?.find((one) => isSameId(one.userId, userId))

/**
 * Takes the id first and the state second, so the result can be passed on as a selector. The check
 * on the id keeps a missing one from matching a record that has none; 0 counts as missing too.
 */
export const insuranceDocumentSelector = (documentId?: Id | null) => (state: Copies) =>
  documentId ? state.insuranceDocumentsPublic?.find(({ id }) => isSameId(id, documentId)) : undefined
