import type { BeT } from '../../../typed'

/** The server may offer a reason that is newer than the app: its code is then the best that we have. */
export const reasonTitle = (reason: string, t: BeT) =>
  t.fromServer(`app:postCare.reimbursementReasons.${reason}`) ??
  t.fromServer(`beShared:careActTypes.${reason}`) ??
  reason.replaceAll('_', ' ')
