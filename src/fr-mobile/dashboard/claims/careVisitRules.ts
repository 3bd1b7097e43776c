// A visit is several claims shown as one: glasses and lenses, an ophthalmologist and an orthoptist.
import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import { waitsForMember } from '../../policy/claim/rowEnd'
import { getStage, type ClaimCase } from '../../policy/claim/stage'

export type CareVisit = readonly [CareEventPublic, ...CareEventPublic[]]

/** The most telling care has the first. */
const PRIORITIES = [1, 2, 3]

const COMBINED_NAMES = [
  {
    priority: 1,
    pair: ['Consultation Ophtalmologue', 'Consultation orthoptiste'],
    name: { label: 'Consultations optiques', emoji: '👁' },
  },
  { priority: 1, pair: ['Dentiste', 'Orthodontie'], name: { label: 'Soins dentaires', emoji: '😁' } },
  { priority: 2, pair: ['Lentilles', 'Lunettes'], name: { label: 'Optique', emoji: '👓' } },
]

function findSpecificCareVisitLabelAndEmoji(careEvents: CareVisit, leading: CareEventPublic[]) {
  if (leading.length !== 2) return undefined
  const labels = careEvents.map(({ label }) => label)
  return COMBINED_NAMES.find(
    ({ priority, pair }) =>
      priority === leading[0]?.careEventDisplayPriority && pair.every((label) => labels.includes(label)),
  )?.name
}

export function getCareVisitLabelAndEmoji(careEvents: CareVisit) {
  const groups = PRIORITIES.map((priority) =>
    careEvents.filter((careEvent) => careEvent.careEventDisplayPriority === priority),
  )
  const leading = groups.find((group) => group.length > 0) ?? []
  const [dearest] = leading
    .filter((careEvent) => leading.length === 1 || !careEvent.isArchived)
    .sort((a, b) => b.totalSpentAmount - a.totalSpentAmount)

  const { label, emoji } = findSpecificCareVisitLabelAndEmoji(careEvents, leading) ?? dearest ?? careEvents[0]
  return { label, emoji }
}

export const getCareEventsRequiringAttention = (careEvents: CareVisit, claimCase: ClaimCase) =>
  careEvents.filter((careEvent) => {
    const stage = getStage(careEvent, claimCase)
    return !careEvent.isArchived && (waitsForMember(stage) || stage === 'refused')
  })
