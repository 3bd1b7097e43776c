// Plans and former coverages, as one table for each kind of record, with ids in place of related records.
import { createSlice, original, type PayloadAction } from '@reduxjs/toolkit'
import { convertObjectKeysToCamelCase, isRecord } from '../../core/caseConversion'
import { defaultPlan, defaultPriceRule, defaultUser } from './defaults'
import { blank, type Fields } from './kit'

/**
 * Tells `normalize` where a kind of record goes, what it starts from, and which of its fields hold
 * other records to be stored separately.
 */
interface Schema {
  table: string
  defaults: Fields
  relations?: Record<string, Schema>
  /** Its id is unique only within the record that holds it. */
  isOwned?: true
}

/**
 * As these are owned, guarantee 4 of coverage 12 is kept under `12_4`, and guarantee 4 of another
 * coverage does not overwrite it.
 */
const healthGuarantee: Schema = {
  table: 'healthGuarantees',
  isOwned: true,
  defaults: {
    ...blank(`id name title shortCode coverageTablePart emojis copyInsuredUser copyDefault copySurco
      remainingUsageCodes ssBase ssBaseSector2Optam ssBaseSector2NonOptam ssBaseSector3 ssFranchise ssPct
      searchOnly searchKeywords templatedClaim templatedClaimNonOptam templatedSsClaim
      templatedSsClaimNonOptam templatedClaim100PcSante templatedClaimNon100PcSante
      templatedClaimConventionne templatedClaimNonConventionne claimValueSurco claimValue`),
    kivoMapLinking: blank('linkText filterTag type'),
  },
}

const healthCoverage: Schema = {
  table: 'healthCoverages',
  defaults: blank(`id name shortName generalistOptam generalistNonOptam specialistOptam specialistNonOptam
    medicalActNonOptamSurco childbirthNonOptamSurco generalistNonOptamSurco alternativeMedicineFrequency
    coverageTableWordings doctorReimbursementLevels`),
  relations: { renderedGuarantees: healthGuarantee },
}

const plan: Schema = {
  table: 'plans',
  defaults: defaultPlan,
  relations: { healthCoverage, priceRules: { table: 'planPriceRules', defaults: defaultPriceRule } },
}

const insuranceManager: Schema = {
  table: 'insuranceManagers',
  defaults: {
    ...blank('id name contactEmail contactPhoneNumber legacyCoveragesCount contactableStatus'),
    legacyCoverageReferenceRequired: false,
    whitelisted: false,
  },
}

const legacyCoverage: Schema = {
  table: 'legacyCoverages',
  defaults: blank(`id contactEmail contractReference insuranceManagerContactStatus updatedAt
    relatedIntercomConversationsIds`),
  relations: { user: { table: 'users', defaults: defaultUser }, insuranceManager },
}

/**
 * Keyed by the name given to `sync`. Both plan names fill the one `plans` table, and `ids` tells
 * which plan is which. An answer under another name is not split up and stays whole in `ids`.
 */
const apiSchema = { legacyCoverages: legacyCoverage, greenPlan: plan, bluePlan: plan }

type Tables = Record<string, Record<string, Fields>>

/** Lists are merged place by place, so a shorter one leaves the end of the old one. */
function deepMerge(old: unknown, next: unknown): unknown {
  if (Array.isArray(old) && Array.isArray(next)) {
    // Old `[1, 2, 3]` with next `[9]` gives `[9, 2, 3]`.
    return [...next.map((item, index) => deepMerge(old[index], item)), ...old.slice(next.length)]
  }
  // A sent null therefore overwrites the old value or the default.
  if (!isRecord(old) || !isRecord(next)) return next
  const fields = Object.entries(next).map(([name, value]) => [name, deepMerge(old[name], value)])
  return { ...old, ...Object.fromEntries(fields) }
}

function normalize(answer: Fields, known: Tables) {
  // A shallow copy, because the known tables belong to the current state; `store` replaces a table
  // in it and never writes into one.
  const tables = { ...known }

  // Stores a record and gives back its id, or a list of ids for a list. Null, or a bare id, passes
  // through as it is.
  function store(value: unknown, schema: Schema, owner: Fields): unknown {
    if (Array.isArray(value)) return value.map((item) => store(item, schema, owner))
    if (!isRecord(value)) return value
    const id = schema.isOwned ? `${owner.id}_${value.id}` : (value.id as number)
    // Related records are stored first, so the parent is written with ids in their place: plan 7
    // with coverage 12 becomes `plans[7].healthCoverage = 12`. The table is read after this, so
    // that nested writes to it would not be lost.
    const fields = withIds(value, schema.relations)
    const table = tables[schema.table]
    // Defaults are the base the first time; later the stored record is, so fields missing from a
    // new answer keep their values.
    tables[schema.table] = { ...table, [id]: deepMerge(table?.[id] ?? schema.defaults, fields) as Fields }
    return id
  }

  function withIds(record: Fields, relations: Schema['relations'] = {}): Fields {
    // A relation that was not sent is skipped, since an undefined would overwrite the ids already
    // stored.
    const sent = Object.entries(relations).filter(([name]) => name in record)
    const ids = sent.map(([name, schema]) => [name, store(record[name], schema, record)])
    return { ...record, ...Object.fromEntries(ids) }
  }

  return { ids: withIds(answer, apiSchema), tables }
}

const api = createSlice({
  name: 'fr-shared/apiResponse',
  initialState: {} as { normalized?: Tables; ids?: Fields },
  reducers: {
    sync: {
      prepare: (key: string, response: unknown) => ({ payload: { [key]: response } }),
      reducer(draft, { payload }: PayloadAction<Fields>) {
        // Takes the plain state behind the draft, so that the merge works on ordinary objects and
        // returns a new state.
        const state = original(draft)
        const { ids, tables } = normalize(
          convertObjectKeysToCamelCase<Fields>(payload),
          state?.normalized ?? {},
        )
        // The new ids replace those under the same name and leave other names alone. Records are
        // merged into the tables and none is removed.
        return { normalized: tables, ids: { ...state?.ids, ...ids } }
      },
    },
  },
})

export const ApiReducer = api.reducer
export const { sync: apiSyncAction } = api.actions
