import { useMutationState } from '@tanstack/react-query'
import { mutation, orElse, query, url } from '../core'
import { deleteOnce } from '../core/deleteOnce'
import { FOR_YOU_CARDS_QUERY_KEY_PREFIX, FOR_YOU_NOTIFICATIONS_QUERY_KEY_PREFIX } from './forYou'

/** One thing that a survey has learnt of the member's health. */
export interface CollectedTrait {
  trait: string
  /** The value is what was answered: a text, a number or any other JSON. */
  properties: { value: unknown; extraData?: unknown }
  /** Names the survey. */
  sourceType: string
  createdAt: string
}

interface ServerTrait {
  trait: string
  properties: { value?: unknown; extra_data?: unknown }
  source_type: string
  created_at: string
}

const WITHOUT_PROFILE = 901

/** The member's medical profile. A trait that stands in it twice has its last value. */
export const useMedicalProfileCollectedTraitsQuery = query(() => ({
  key: ['medicalProfileQuery'],
  get: url<ServerTrait[]>`/medical_profile/collected_traits`,
  // An answer may be a record whose keys are data.
  raw: true,
  shape: [
    {
      trait: 'string',
      properties: { 'value?': 'unknown', 'extra_data?': 'unknown' },
      source_type: orElse('string', ''),
      created_at: 'string',
    },
  ],
  pick: (traits) =>
    traits.map(({ trait, properties, source_type, created_at }): CollectedTrait => ({
      trait,
      properties: { value: properties.value, extraData: properties.extra_data },
      sourceType: source_type,
      createdAt: created_at,
    })),
  pickedShape: [
    {
      trait: 'string',
      properties: { 'value?': 'unknown', 'extraData?': 'unknown' },
      sourceType: 'string',
      createdAt: 'string',
    },
  ],
  recover(error): CollectedTrait[] {
    if (error.kivocode === WITHOUT_PROFILE) return []
    throw error
  },
}))

export interface MedicalProfileSubmission {
  /** By trait. Null is an answer; what is absent isn't sent. */
  medicalProfile: Record<string, unknown>
  sourceType?: string
  /** Asked before each try, which may come long after the answers: with a withdrawn consent they are to be deleted. */
  isForgotten?(): boolean
}

const answered = ({ medicalProfile }: MedicalProfileSubmission) =>
  Object.entries(medicalProfile).filter(([, value]) => value !== undefined)

const toTraits = (submission: MedicalProfileSubmission, createdAt: string) =>
  answered(submission).map(([trait, value]): CollectedTrait => ({
    trait,
    properties: { value },
    sourceType: submission.sourceType ?? '',
    createdAt,
  }))

const SUBMISSION = ['medicalTraits']

/** What the member has answered and the server may not have yet. A refresh in the meantime comes without it. */
export const useTraitsOnTheirWay = () =>
  useMutationState({
    filters: { mutationKey: SUBMISSION, status: 'pending' },
    select: ({ state: { variables, submittedAt } }) =>
      toTraits(variables as MedicalProfileSubmission, new Date(submittedAt).toISOString()),
  })

/** The answers show at once. After a failure the refresh takes them out again. */
const useSubmission = mutation({
  ifLost: 'again',
  // Whoever has gone back and answered anew means the later answers.
  inTurn: 'survey-answers',
  async send(submission: MedicalProfileSubmission, { api }) {
    if (submission.isForgotten?.()) return
    await api.post('/medical_profile/medical_traits', {
      ...(submission.sourceType && { source_type: submission.sourceType }),
      traits_with_properties: answered(submission).map(([trait, value]) => ({
        trait,
        properties: { value },
      })),
    })
  },
  edits(submission) {
    const added = toTraits(submission, new Date().toISOString())
    const key = useMedicalProfileCollectedTraitsQuery.getKey()
    return [{ key, to: (traits: CollectedTrait[]) => [...traits, ...added] }]
  },
  // The server chooses a member's cards by their answers.
  refresh: () => [
    useMedicalProfileCollectedTraitsQuery.getKey(),
    [FOR_YOU_CARDS_QUERY_KEY_PREFIX],
    [FOR_YOU_NOTIFICATIONS_QUERY_KEY_PREFIX],
  ],
  // Until then they are on their way.
  waits: true,
})

export const useMedicalProfileMedicalTraitsMutation = (options?: Parameters<typeof useSubmission>[0]) =>
  useSubmission({ ...options, mutationKey: SUBMISSION })

/** Forgets all that one survey has learnt. */
export const useMedicalProfileDeleteCollectedTraitsFromSourceMutation = mutation({
  ifLost: 'settled',
  send: ({ sourceType }: { sourceType: string }, tools) =>
    deleteOnce(tools, url`/medical_profile/collected_traits_from_source_type/${sourceType}`),
  edits: ({ sourceType }) => [
    {
      key: useMedicalProfileCollectedTraitsQuery.getKey(),
      to: (traits: CollectedTrait[]) => traits.filter((one) => one.sourceType !== sourceType),
    },
  ],
  refresh: () => [useMedicalProfileCollectedTraitsQuery.getKey(), ['collectedTraitHistory']],
})
