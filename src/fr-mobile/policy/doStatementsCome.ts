import { TeletransmissionStatus } from '@/api-sdk/fr/enums/members'
import { getEffectiveNumber } from '../identity/family'

/**
 * Whether a person's statements come by themselves. On an 18th birthday a parent's number stops counting, and until there is
 * one of their own, the last status tells of a link that is gone.
 */
export const doStatementsCome = (
  person: Parameters<typeof getEffectiveNumber>[0],
  status: string | null | undefined,
) => status === TeletransmissionStatus.Active && getEffectiveNumber(person) !== undefined
