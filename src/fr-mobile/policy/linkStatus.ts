import { TeletransmissionStatus } from '@/api-sdk/fr/enums/members'
import { getEffectiveNumber } from '../identity/family'

/**
 * Where a person's link with the health fund stands. On an 18th birthday a parent's number stops counting, and until there
 * is one of their own, the last status tells of a link that is gone.
 */
export const linkStatusOf = <Known extends string>(
  person: Parameters<typeof getEffectiveNumber>[0],
  status: Known | null | undefined,
) => (status && getEffectiveNumber(person) ? status : undefined)

/** Whether a person's statements come by themselves. */
export const doStatementsCome = (...link: Parameters<typeof linkStatusOf>) =>
  linkStatusOf(...link) === TeletransmissionStatus.Active
