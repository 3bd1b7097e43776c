import { act } from '@local-server/be/sampleCares'
import type { CareActInfo } from '@/api-sdk/be/records/careEvent'
import { fillText, type TextValues } from '@/foundation/texts/lookup'
import type { BeT } from '../../../typed'
import detailTexts from '../../../formats/details/texts/en.json'
import limitTexts from '../../coverage/limits/texts/en.json'
import careTexts from '../texts/en.json'
import {
  countRefusalComments,
  groupByCoverage,
  rateWording,
  refusalCommentsFromCareActs,
  refusalCommentsOfCare,
} from './careActs'

const texts: Record<string, string> = { ...limitTexts, ...careTexts, ...detailTexts }
const lookUp = (key: string, values?: TextValues) => texts[key] && fillText(texts[key], values)
const t = Object.assign(lookUp, { fromServer: lookUp }) as BeT
const anAct = (fields: Partial<CareActInfo>, id = 1) => act(id, 'medicines', [0, 0, 0], fields)

test('groups stand in the order of their first act, with the rate of their last', () => {
  const acts = [
    anAct({ coverageDecision: 'dental', percentReimbursed: 50 }, 1),
    anAct({ coverageDecision: 'reject', percentReimbursed: 0 }, 2),
    anAct({ coverageDecision: 'dental', percentReimbursed: 80 }, 3),
  ]
  expect(groupByCoverage(acts)).toEqual([
    { coverageDecision: 'dental', percentReimbursed: 80, careActs: [acts[0], acts[2]] },
    { coverageDecision: 'reject', percentReimbursed: 0, careActs: [acts[1]] },
  ])
})

const NOT_COVERED = careTexts['beShared:rejectionReasons.not_covered']
const OTHER = careTexts['beShared:rejectionReasons.other']

// prettier-ignore
test.each<[Partial<CareActInfo>, count: number, comments: string[]]>([
  [{ coverageDecision: 'reject', rejectionReasons: ['not_covered'], customComment: 'Too late' }, 2, [NOT_COVERED, 'Too late']],
  [{ coverageDecision: 'dental', rejectionReasons: ['not_covered'], customComment: 'Internal' }, 1, [NOT_COVERED]],
  [{ rejectionReasons: ['new', 'newer'] }, 2, [OTHER]],
  [{ rejectionReasons: ['limit_reached'], limitTypeReached: 'dental' }, 1, ['You’ve reached your limit for dental care.']],
  [{ coverageDecision: 'reject', customComment: '' }, 0, []],
])('the refusals of %j', (fields, count, comments) => {
  expect(countRefusalComments(anAct(fields))).toBe(count)
  expect(refusalCommentsFromCareActs([anAct(fields), anAct(fields, 2)], t)).toEqual(comments)
})

test('a care of which a part is paid isn’t called uncovered', () => {
  const collar = act(2, 'medical_device', [3000, 0, 0], { rejectionReasons: ['not_covered'] })
  expect(refusalCommentsOfCare([anAct({}), collar], t)).toEqual([`Medical device: ${NOT_COVERED}`])
  expect(refusalCommentsOfCare([collar], t)).toEqual([NOT_COVERED])
})

test.each([
  [100, 'We reimburse all'],
  [35, 'We reimburse 35%'],
  [0, 'Not reimbursed'],
])('a rate of %i reads "%s…"', (rate, words) => expect(rateWording(rate, t)).toContain(words))
