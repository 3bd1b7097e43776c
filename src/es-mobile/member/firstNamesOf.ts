import type { EsDependent } from '@/api-sdk/es/family'
import { tellApart } from '@/shared/common-mobile/family/tellApart'

/** What a choice of the family calls each. A child often has a parent's name. */
export const firstNamesOf = (family: readonly EsDependent[]) =>
  tellApart(
    family.map(({ user }) => user),
    ({ firstName }) => firstName,
  )

/** What it calls one of them, for the steps after the choice. */
export const firstNameIn = (family: readonly EsDependent[], isChosen: (one: EsDependent) => boolean) =>
  firstNamesOf(family)[family.findIndex(isChosen)]
