import type { CareActInfo } from '@/api-sdk/be/records/careEvent'
import { careActTitle } from '../../../formats/details/detailLabels'
import type { BeT } from '../../../typed'
import { limitName } from '../../coverage/limits/limitLabels'

export interface CoverageGroup {
  coverageDecision: string
  percentReimbursed: number | null
  careActs: CareActInfo[]
}

/** In the order in which each decision first occurs. A group has the rate of its last act. */
export function groupByCoverage(careActs: CareActInfo[]): CoverageGroup[] {
  const groups = new Map<string, CoverageGroup>()
  for (const act of careActs) {
    const { coverageDecision, percentReimbursed } = act
    const earlier = groups.get(coverageDecision)?.careActs ?? []
    groups.set(coverageDecision, { coverageDecision, percentReimbursed, careActs: [...earlier, act] })
  }
  return [...groups.values()]
}

/** The insurer's own words count only on an act that is refused altogether. */
const getRefusalComments = (act: CareActInfo, write = (reason: string) => reason) => [
  ...act.rejectionReasons.map((reason) => write(reason)),
  ...(act.coverageDecision === 'reject' && act.customComment ? [act.customComment] : []),
]

export const countRefusalComments = (act: CareActInfo) => getRefusalComments(act).length

/** In the member's language, each sentence once. */
export function refusalCommentsFromCareActs(careActs: CareActInfo[], t: BeT) {
  const comments = careActs.flatMap((act) =>
    getRefusalComments(
      act,
      (reason) =>
        t.fromServer(`beShared:rejectionReasons.${reason}`, {
          limitType: limitName(act.limitTypeReached, t),
        }) ?? t('beShared:rejectionReasons.other'),
    ),
  )
  return [...new Set(comments)]
}

/** On a care of which we pay the rest, each names what it is about. */
export function refusalCommentsOfCare(careActs: CareActInfo[], t: BeT) {
  if (careActs.every(countRefusalComments)) return refusalCommentsFromCareActs(careActs, t)
  const comments = careActs.flatMap((act) =>
    refusalCommentsFromCareActs([act], t).map((reason) =>
      t('app:careCaseJournal.details.refusedCareAct', { careAct: careActTitle(act.careActType, t), reason }),
    ),
  )
  return [...new Set(comments)]
}

export function rateWording(percent: number, t: BeT) {
  if (percent === 100) return t('app:careCaseJournal.coverage.fully_reimbursed')
  return t(`app:careCaseJournal.coverage.${percent > 0 ? 'partly' : 'not'}_reimbursed`, { percent })
}

const COVERAGE_EMOJIS = new Map([
  ['hospitalization', '🏥'],
  ['pre_post', '🏥'],
  ['assistance_abroad', '🌎'],
  ['severe_illness', '🦠'],
  ['ambulatory', '🩺'],
  ['daily_care', '🩺'],
  ['dental', '🦷'],
  ['on_hold', '⏸️'],
  ['reject', '❌'],
])

export const coverageEmoji = (coverageType: string) => COVERAGE_EMOJIS.get(coverageType) ?? ''
