import type { ReimbursementReasonItem } from '@/api-sdk/be/records/reimbursementReason'
import type { BeT } from '../../../typed'

/** The server may offer a reason that is newer than the app: its code is then the best that we have. */
export const reasonTitle = (reason: string, t: BeT) =>
  t.fromServer(`app:postCare.reimbursementReasons.${reason}`) ??
  t.fromServer(`beShared:careActTypes.${reason}`) ??
  reason.replaceAll('_', ' ')

/** A reason is also found by what the list promises under its category. */
export const searchedNames = ({ reason, category }: ReimbursementReasonItem, t: BeT) => [
  reasonTitle(reason, t),
  t.fromServer(`beShared:careActTypes.${reason}`),
  t.fromServer(`app:coverage.category.${category}.title`),
  t.fromServer(`app:coverage.category.${category}.subtitle`),
]
