import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { getPlimsyForUser, type ListItemProps } from '@/design-system'
import type { FrT } from '../../../typed'

/** The year tells a parent from a child of the same name. */
export const personRow = (person: Beneficiary, t: FrT): ListItemProps => ({
  title: t('frShared:postCareActionsScreenV2.beneficiary.for', { firstName: person.firstName }),
  subtitle:
    person.birthDate &&
    t(`frShared:postCareActionsScreenV2.beneficiary.born.${person.guessGender === 'F' ? 'she' : 'he'}`, {
      year: person.birthDate.slice(0, 4),
    }),
  decorProps: { type: 'plimsy', ...getPlimsyForUser(person) },
})
