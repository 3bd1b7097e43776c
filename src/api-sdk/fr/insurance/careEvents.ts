import { useQueryClient, type Query, type QueryClient } from '@tanstack/react-query'
import { checkRestored } from '../../core/cache/checks'
import { isSameId } from '../../core/cache/keys'
import { mutation, query, url, type Id } from '../../core/endpoints'
import { sendAndCheck } from '../../core/sendAndCheck'
import { CARE_EVENTS_IN_PROGRESS_UNKNOWN_STATUS, CARE_EVENTS_MISSING_INFO } from '../enums/careEvents'
import { QueryKeyTag } from '../keys'
import { careEventShape, type CareEventPublic } from '../records/careEvent'

const LIST = 'careEventsPublic'

export const buildCareEventPublicQueryKey = (careEventId: Id) => [
  QueryKeyTag.InsuranceApi,
  { careEventId },
  'careEventPublic',
]
export const buildCareEventsPublicQueryKey = (insuranceProfileId: Id) => [
  QueryKeyTag.InsuranceApi,
  { insuranceProfileId },
  LIST,
]

/** A child's claim stands in the member's list too, so its own profile doesn't tell which lists hold it. */
const allLists = {
  queryKey: [QueryKeyTag.InsuranceApi],
  predicate: ({ queryKey, state }: Query) => queryKey[2] === LIST && Array.isArray(state.data),
}

/** They are read here without their own hook, which would have checked the restored ones. */
function checkedLists(cache: QueryClient) {
  const find = () => cache.getQueryCache().findAll(allLists)
  for (const { queryKey } of find()) checkRestored(cache, queryKey, [careEventShape])
  return find()
}

/** The member's own profile gives the claims of the whole family. */
export const useCareEventsPublicQuery = query((insuranceProfileId: Id) => ({
  key: buildCareEventsPublicQueryKey(insuranceProfileId),
  get: url<CareEventPublic[]>`/insurance_profiles/${insuranceProfileId}/care_events_public`,
  shape: [careEventShape],
  rule: 'fixed',
  feed: (events, { cache }) => {
    for (const event of events) {
      const key = buildCareEventPublicQueryKey(event.id)
      if (cache.getQueryData(key)) cache.setQueryData(key, event)
    }
  },
}))

const careEventOf = (careEventId: Id) => url<CareEventPublic>`/care_events/${careEventId}/care_event_public`

const useDetailQuery = query((careEventId: Id) => ({
  key: buildCareEventPublicQueryKey(careEventId),
  get: careEventOf(careEventId),
  shape: careEventShape,
  rule: 'fixed',
  mayBeWithdrawn: true,
}))

function findInLists(cache: QueryClient, careEventId: Id | null | undefined) {
  for (const { state } of checkedLists(cache)) {
    const event = (state.data as CareEventPublic[]).find(({ id }) => isSameId(id, careEventId))
    if (event) return { event, updatedAt: state.isInvalidated ? 0 : state.dataUpdatedAt }
  }
}

/** Opens at once with the list's copy. It is taken only now: copying every claim would double what is saved. */
export function useCareEventPublicQuery(careEventId: Id | null | undefined) {
  const cache = useQueryClient()
  // A list that hasn't been asked again may still hold a claim that was refused.
  const hasFailed = () =>
    Boolean(careEventId && cache.getQueryState(buildCareEventPublicQueryKey(careEventId))?.errorUpdateCount)
  return useDetailQuery(careEventId, {
    initialData: () => (hasFailed() ? undefined : findInLists(cache, careEventId)?.event),
    initialDataUpdatedAt: () => findInLists(cache, careEventId)?.updatedAt,
  })
}

async function editCareEvent(cache: QueryClient, id: Id, edit: (event: CareEventPublic) => CareEventPublic) {
  const queryKey = buildCareEventPublicQueryKey(id)
  // An older answer that is still on its way would overwrite the edit.
  await Promise.all([cache.cancelQueries(allLists), cache.cancelQueries({ queryKey })])
  for (const list of checkedLists(cache)) {
    cache.setQueryData<CareEventPublic[]>(list.queryKey, (events) =>
      events?.map((event) => (isSameId(event.id, id) ? edit(event) : event)),
    )
  }
  checkRestored(cache, queryKey, careEventShape)
  cache.setQueryData<CareEventPublic>(queryKey, (event) => event && edit(event))
}

/** Shows the member's answer about a payment, until the server says what becomes of the claim. */
export const setCareEventInUnknownStatus = ({ id }: { id: Id }, cache: QueryClient, isPaid: boolean) =>
  editCareEvent(cache, id, (event) => ({
    ...event,
    publicStatus: CARE_EVENTS_IN_PROGRESS_UNKNOWN_STATUS,
    careActs: event.careActs.map((act) =>
      isPaid && act.hasIndicationOfNonPayment
        ? act
        : { ...act, missingInfoArray: [], hasIndicationOfNonPayment: !isPaid },
    ),
  }))

/** A person's claims that ask whether another insurer pays first. */
export const findClaimsInDoubt = (insuranceProfileId: Id, cache: QueryClient) =>
  checkedLists(cache)
    .flatMap(({ state }) => state.data as CareEventPublic[])
    .filter(
      (event) =>
        isSameId(event.insuranceProfileId, insuranceProfileId) &&
        event.careActs.some(({ missingInfoArray }) =>
          missingInfoArray.includes(CARE_EVENTS_MISSING_INFO.surco_suspicion),
        ),
    )

/**
 * The same for an answer about another insurer, where nothing else was missing. A care of the `period` in which that insurer
 * pays first needs its statement next.
 */
export async function setOtherInsurerAnswered(
  insuranceProfileId: Id,
  cache: QueryClient,
  period?: { startDate: string; endDate?: string | null },
) {
  const isPaidElsewhere = (day: string) =>
    !!period && day >= period.startDate && (!period.endDate || day <= period.endDate)
  const askForStatement = (event: CareEventPublic): CareEventPublic => ({
    ...event,
    careActs: event.careActs.map((act) => ({
      ...act,
      missingInfoArray: act.missingInfoArray.map(() => CARE_EVENTS_MISSING_INFO.surco_mutuelle_decompte),
    })),
  })
  const waiting = findClaimsInDoubt(insuranceProfileId, cache).filter(({ careActs }) =>
    careActs
      .flatMap(({ missingInfoArray }) => missingInfoArray)
      .every((code) => code === CARE_EVENTS_MISSING_INFO.surco_suspicion),
  )
  for (const { id, careDate } of waiting) {
    if (isPaidElsewhere(careDate.slice(0, 10))) await editCareEvent(cache, id, askForStatement)
    else await setCareEventInUnknownStatus({ id }, cache, true)
  }
}

const answerAboutPayment = (path: string, isPaid: boolean) =>
  mutation({
    ifLost: 'again',
    send: async (event: Pick<CareEventPublic, 'id' | 'carePaymentInfo'>, { api, cache }) => {
      await api.post(path, { care_act_ids: event.carePaymentInfo?.careActIds })
      await setCareEventInUnknownStatus(event, cache, isPaid)
    },
    refresh: (_event, _tools, error) => (error ? [[]] : []),
  })

export const useSetCareActPaidMutation = answerAboutPayment('/care_acts/add_manual_proof_of_payment', true)
export const useSetCareActNotPaidMutation = answerAboutPayment(
  '/care_acts/add_indication_of_non_payment',
  false,
)

interface ArchiveRequest {
  careEventId: Id
  insuranceProfileId: Id
  /** Runs after a refusal too. */
  onSettled?: () => void
}

export const useSetCareEventArchivedMutation = mutation({
  ifLost: 'settled',
  send: async ({ careEventId, onSettled }: ArchiveRequest, { api, cache }) => {
    try {
      await sendAndCheck(
        () => api.post(url`/care_events/${careEventId}/archived`, {}),
        async () => (await api.get(careEventOf(careEventId))).isArchived === true,
      )
      await editCareEvent(cache, careEventId, (event) => ({ ...event, isArchived: true }))
    } finally {
      onSettled?.()
    }
  },
  refresh: ({ careEventId, insuranceProfileId }) => [
    buildCareEventsPublicQueryKey(insuranceProfileId),
    buildCareEventPublicQueryKey(careEventId),
  ],
})
